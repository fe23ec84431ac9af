/*
 * Checks that each model type keeps a helper instance of its own, and that only a model with
 * tutorial data counts as a tutorial.
 */
using Movra.ControllersAndViews;

namespace Movra.Tests;

public sealed class GameplayHelperTests
{
    sealed class Helper<T>(T model) : GameplayHelper_core<T>(model);

    [Fact]
    public void Each_kind_of_model_has_its_own_helper_and_only_a_lesson_is_a_tutorial()
    {
        var game = new StepModel();
        Helper<StepModel>.CreateGameplayHelperInstance(new Helper<StepModel>(game));
        Helper<object?>.CreateGameplayHelperInstance(new Helper<object?>(null));
        Assert.False(Helper<StepModel>.Instance!.IsDuringTutorial());

        // The instance made earlier must now answer differently, so its answer cannot be fixed at
        // creation.
        game.UpdateTutorialData(arc: 1, chapter: 1);
        Assert.True(Helper<StepModel>.Instance.IsDuringTutorial());
        Assert.False(Helper<object?>.Instance!.IsDuringTutorial());
    }
}
