using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>How many cards are left in the creature deck.</summary>
public sealed class CreatureDeckView : BaseTopBarView
{
    internal Label _countLabel = null!;

    public void Setup(int count)
    {
        _countLabel.Text = $"{count}";
        SetNewValue(count);
    }
}

/// <summary>How many creatures wait for the last night. An empty horde has no number.</summary>
public sealed class HordeView : BaseTopBarView
{
    internal Label _countLabel = null!;

    public void Setup(int count)
    {
        _countLabel.Text = $"{count}";
        _countLabel.Owner.SetActive(count > 0);
        SetNewValue(count);
    }
}

public sealed class FireIndicatorView : BaseTopBarView
{
    internal Label _label = null!;

    public void Setup(int level)
    {
        _label.Text = $"{level}";
        SetNewValue(level);
    }
}

/// <summary>The boss that comes next, and how many are left: a summons that finds none ends the game.</summary>
public sealed class NextDurodadodiView : BaseTopBarView
{
    /// <summary>From here on the number warns.</summary>
    const int DangerouslyFew = 1;

    internal SceneObject _view = null!, _gone = null!;
    internal Image _image = null!;
    internal Label _countLabel = null!;

    public void SetCreatureCard(CreatureCardVisualData? visualData)
    {
        _view.SetActive(visualData != null);
        if (visualData != null)
            _image.Sprite = visualData.Image;
    }

    public void SetCount(int count)
    {
        (_countLabel.Text, _countLabel.Colour) = ($"{count}", count > DangerouslyFew ? Colours.Light : Colours.Danger);
        _gone.SetActive(count == 0);
        // A game can be opened when all bosses have come: any of them will do then.
        if (count == 0)
            _view.SetActive(true);
        _image.Colour = count == 0 ? Colours.White.Dark(0.55f) : Colours.White;
        SetNewValue(count);
    }
}
