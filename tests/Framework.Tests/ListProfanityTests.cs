/*
 * Checks the store of already checked texts and the checker that works through lists with its
 * help. A substitute platform answers in capitals, which makes a checked text easy to tell from a
 * raw one. Checks belong to a requesting component and finish over later frames, so the tests wait
 * with FramesUntil. Two tests hide that component in the middle to see that the work isn't lost.
 */
using Movra.Logic;
using Movra.Managers;
using Movra.OnlineMultiplayer;

namespace Movra.Tests;

public sealed class ListProfanityTests : EngineTest
{
    readonly PlayerFiles _files = new();
    readonly Platform _platform = new();
    readonly Component _requester;

    public ListProfanityTests()
    {
        _requester = new SceneObject("Requester").Add<Image>();
        // Has to be in place before the first check, since the answers and the Asked list come
        // from it.
        PlatformHelper_core.Instance.CurrentPlatform = _platform;
    }

    public override void Dispose()
    {
        base.Dispose();
        _files.Dispose();
    }

    [Fact]
    public void The_oldest_texts_are_forgotten_first()
    {
        var known = new ProfanityCheckedStringsDictionary_core(_requester, maxStringsInDict: 2);
        foreach (var name in (string[])["Ann", "Bob", "Cid"])
            known.AddToCheckIfNeeded(name);
        // The check has only been queued, and an unfinished text reads as an empty string.
        Assert.Equal("", known.GetCheckedString("Cid", addToCheckIfNotExists: true));
        FramesUntil(() => Read("Bob", "Cid").All(name => name != ""));
        // With room for two, adding Cid pushed out Ann, the oldest.
        Assert.Equal(["", "BOB", "CID"], Read("Ann", "Bob", "Cid"));

        // Setting a text that is already known doesn't make it younger: when Ann returns, Bob is
        // still the oldest and has to go.
        known.AddCheckedString("Bob", "B.");
        FramesUntil(() => known.GetCheckedString("Ann", addToCheckIfNotExists: true) != "");
        Assert.Equal(["ANN", "", "CID"], Read("Ann", "Bob", "Cid"));

        // Only looks. Passing true would queue a missing name and push out another, changing what
        // is being measured.
        IEnumerable<string> Read(params string[] names) => names.Select(name => known.GetCheckedString(name, addToCheckIfNotExists: false));
    }

    [Fact]
    public void A_text_is_checked_also_after_whoever_wants_it_was_hidden_for_a_moment()
    {
        var known = new ProfanityCheckedStringsDictionary_core(_requester, maxStringsInDict: 2);
        known.AddToCheckIfNeeded("Ann");
        // The check for Ann is still pending here. Being inactive for a frame may stop the work
        // but must not leave the text unchecked for good.
        _requester.Owner.SetActive(false);
        Frames(1);
        _requester.Owner.SetActive(true);
        FramesUntil(() => known.GetCheckedString("Ann", addToCheckIfNotExists: true) != "");
        Assert.Equal("ANN", known.GetCheckedString("Ann", addToCheckIfNotExists: false));
    }

    [Fact]
    public void Lists_are_checked_one_after_the_other_and_only_what_is_new()
    {
        var known = new ProfanityCheckedStringsDictionary_core(_requester, maxStringsInDict: 9);
        known.AddCheckedString("Ann", "A.");
        var checker = new ListProfanityChecker_core<Names>(_requester, known);
        var done = new List<string>();
        checker.OnListChecked += (list, number) => done.Add($"{number}: {string.Join(' ', list.SelectMany(names => names.Texts))}");

        checker.Check([new("Bob", "Ann"), new("bad")], 1);
        checker.Check([new("Cid")], 2);
        checker.Check([new("Ann")], 3);
        // List 3 holds only a known name, so it is reported inside Check, ahead of the two lists
        // that need the platform.
        Assert.Equal(["3: A."], done);
        FramesUntil(() => done.Count == 3);
        Assert.Equal(["3: A.", "1: BOB A. bad", "2: CID"], done); // what the platform fails at stays as it was
        // Ann never reaches the platform, and the order shows list 1 finished before list 2 began.
        Assert.Equal(["Bob", "bad", "Cid"], _platform.Asked);
    }

    [Fact]
    public void Lists_are_checked_also_after_whoever_wants_them_was_hidden_for_a_moment()
    {
        // A checker also works with no dictionary to remember texts.
        var checker = new ListProfanityChecker_core<Names>(_requester, profanityDictionary: null);
        var done = new List<string>();
        checker.OnListChecked += (list, _) => done.AddRange(list.SelectMany(names => names.Texts));
        checker.Check([new("Ann")]);
        _requester.Owner.SetActive(false);
        Frames(1);
        _requester.Owner.SetActive(true);
        // The second list comes after the interruption. Both must be reported, in the order they
        // were given.
        checker.Check([new("Bob")]);
        FramesUntil(() => done.Count == 2);
        Assert.Equal(["ANN", "BOB"], done);
    }

    sealed class Names(params string[] texts) : IProfanityCheckedElement_core
    {
        readonly bool[] _checked = new bool[texts.Length];

        public IEnumerable<string> Texts => texts;
        public bool AreAllNamesChecked => _checked.All(isChecked => isChecked);
        public List<string> GetStringsToCheck() => [.. texts];
        public List<bool> AreStringsChecked() => [.. _checked];
        /// <summary>
        /// Replaces the text in place, so Texts shows checked and unchecked entries side by side
        /// until the list is done.
        /// </summary>
        public void SetCheckedString(string checkedText, int index) => (texts[index], _checked[index]) = (checkedText, true);
    }

    sealed class Platform : PlatformHelperBase_core
    {
        public List<string> Asked { get; } = [];

        public override bool IsParentalControlEnabled() => false;

        protected override (bool Success, bool IsLegal) isWordLegalProfanityWise(Language language, string word) => (true, true);

        protected override (bool Success, string Text, int MaskedWords) replaceProfanity(Language language, string text)
        {
            Asked.Add(text);
            // For "bad" the answer reports failure yet still carries "BAD". A list that shows
            // "bad" therefore proves that the text of a failed answer was not used.
            return (text != "bad", text.ToUpperInvariant(), 0);
        }
    }
}
