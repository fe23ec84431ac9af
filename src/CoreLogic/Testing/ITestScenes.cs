namespace Movra.Logic;

/// <summary>What <see cref="TestHelper_core"/> needs of the running scenes.</summary>
public interface ITestScenes
{
    /// <summary>The first root object of the active scene that runs play-mode tests.</summary>
    object? FindTestRunner();

    void KeepAlive(object sceneObject);

    /// <summary>Starts loading; the function tells whether it is done.</summary>
    Func<bool> Load(string scene);

    TextMeasure Measure(string textName);
}

/// <summary>The size a text would like to have, and the rectangle it has.</summary>
public readonly record struct TextMeasure(
    float PreferredWidth, float PreferredHeight, float Width, float Height, bool ShrinksToFit, float MinimumFontSize, float FontSize);
