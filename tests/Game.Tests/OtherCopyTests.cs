using Movra.Game;
using Movra.Game.View;

namespace Movra.Tests;

public sealed class OtherCopyTests : FocusTest
{
    [Fact]
    public void A_second_copy_says_why_it_only_closes()
    {
        OtherCopy.Open();
        Frames(100);
        Assert.Contains(Scenes.FindAll<Label>(), label => label.Text == ScriptLocalization.Popups.LKey_OtherCopy_Message);
        Assert.False(Scenes.FindAll<CampPlaceTransformsProvider>()[0].DiceSpacesContainer.ActiveInHierarchy);
        Assert.False(Engine.HasQuit);
        Push(Key.Enter);
        Frames(60);
        Push(Key.Enter);
        Assert.True(Engine.HasQuit);
    }
}
