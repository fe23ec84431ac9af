using Movra.Online;
using Movra.Online.Nakama;

namespace Movra.Tests;

public sealed class ProfanityTests : EngineTest
{
    readonly PlayerFiles _files = new(withContent: true);

    public override void Dispose()
    {
        _files.Dispose();
        base.Dispose();
    }

    [Theory]
    [InlineData("What the FUCK, Anna?", "What the ****, Anna?")]
    [InlineData("So eine Scheiße!", "So eine *******!")]
    [InlineData("你这个傻逼", "*****")]
    [InlineData("A prickly hedgehog from Scunthorpe, assessed", "A prickly hedgehog from Scunthorpe, assessed")]
    public void Masks_words_and_nothing_else(string text, string expected)
    {
        var filter = new BWFProfanityFilter_core();
        for (var i = 0; i < 2; i++)
        {
            Assert.Equal(expected, filter.Replace(text, out var isChanged));
            Assert.Equal(text != expected, isChanged);
        }
    }

    [Fact]
    public void A_change_by_either_filter_counts()
    {
        var filters = new DefaultProfanitySystem_core(new BWFProfanityFilter_core(), platformFilter: null);
        var check = filters.ReplaceProfanity(ProfanityCheckMode_core.AllFilters, ["fine", "shit"]);
        FramesUntil(() => check.IsCompleted);
        Assert.Equal(["fine", "****"], check.Result.Result);
        Assert.True(check.Result.AnythingChanged);
    }
}
