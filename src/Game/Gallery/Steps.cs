using Movra.Runtime;

namespace Movra.Game.Gallery;

/// <summary>
/// What a scene can show by itself, step by step. A person presses "Play" and watches; a test does the same and waits for the end.
/// </summary>
public sealed class Steps : Component
{
    const float Width = 300, Height = 36;

    readonly List<(string Name, Func<bool> Take)> _steps = [];
    int _next;
    Label _words = null!;

    public Button Play { get; private set; } = null!;
    public bool IsDone => _next == _steps.Count;

    /// <summary>What is being done or waited for.</summary>
    public string Current => IsDone ? "Play" : _steps[_next].Name;

    public static Steps On(SceneObject stage)
    {
        var steps = stage.Add<Steps>();
        steps.Play = Ui.Button(stage, steps.Current, () => steps._next = 0, PlateSet.Amber, height: Height);
        steps.Play.Rect.Place(0.5f, 0, 0, 12, Width, Height);
        steps._words = steps.Play.Owner.GetInChildren<Label>(inactive: true)!;
        return steps;
    }

    public Steps Do(string name, Action act) => Add(name, () =>
    {
        act();
        return true;
    });

    public Steps Until(string name, Func<bool> isSo) => Add($"until {name}", isSo);

    protected override void OnUpdate()
    {
        while (!IsDone && _steps[_next].Take())
            _next++;
        _words.Text = Current;
    }

    /// <summary>Nothing happens before it is asked for.</summary>
    Steps Add(string name, Func<bool> take)
    {
        _steps.Add((name, take));
        _next = _steps.Count;
        return this;
    }
}
