using Movra.ControllersAndViews;
using Movra.Game.Rulebook;
using Movra.Game.View;
using Movra.Platform;
using Movra.Runtime;

namespace Movra.Game;

/// <summary>The rules, a chapter behind each tab. The more room the screen has, the more of a chapter is seen.</summary>
public sealed class RulebookWindow : WindowWithCategories
{
    const int MostEntries = 50;

    readonly List<ContentEntityView> _contentEntityViews = [];
    readonly Dictionary<Toggle, RulebookChapter> _rulebookChapterByToggle = [];
    ScrollView _scrollRect = null!;

    public static RulebookWindow Build(SceneObject stage)
    {
        const float width = 1160, heightOfScreen = 0.928f, left = 46, tabWidth = 220, pageLeft = left + tabWidth + 30;
        var place = MenuLook.Sheet(stage, "Rulebook");
        var window = MenuLook.Window(place, Texts.MainMenu.Rulebook, 0, 0, width, 0);
        window.Rect.Place(0.5f, 0.5f, 0, 0, width, heightOfScreen * Ui.Reference.Y);
        window.Add<RectFitter_core>(it => (it.transformToFit, it.fitType, it.percentageHeight01) =
            (window.Rect, RectFitter_core.FitType.PercentageHeight, heightOfScreen));
        var rulebook = place.Add<RulebookWindow>();
        var page = Ui.Node(window, "Page");
        page.Rect.Fill(pageLeft, 42, left, 122);
        page.Add<CanvasGroup>();
        rulebook._scrollRect = Ui.ScrollView(page);
        ScrollViewByStick.AddTo(rulebook._scrollRect);
        var group = window.Add<ToggleGroup>();
        var chapters = Assets.Load<RulebookChapterSet>("Game Data/Rulebook")!.GetListCopyOfSet;
        for (var i = 0; i < chapters.Count; i++)
        {
            var tab = Ui.Choice(window, chapters[i].Title, group, i == 0, 46).At(left, 126 + i * 58, tabWidth, 46);
            rulebook._rulebookChapterByToggle[tab] = chapters[i];
            rulebook.settingsCategories.Add(new(tab, page));
        }
        AddRibbon(rulebook, window, left - 16);
        rulebook.backButton = MenuLook.BackButton(window, 0, 0, tabWidth, 46);
        rulebook.backButton.Rect.Place(0, 0, left, 46, tabWidth, 46);
        return rulebook;
    }

    /// <summary>A cut beside the open chapter.</summary>
    static void AddRibbon(RulebookWindow rulebook, SceneObject window, float x)
    {
        var ribbon = Ui.Node(window, "Ribbon").At(x, 126, 6, 46);
        ribbon.Add<Image>(image => (image.Colour, image.CatchesPointer) = (Colours.Amber, false));
        rulebook.refreshableViews.Add(window.Add<CategoryToggleGroupHighlightView>(it => (it._ribbonPositon, it._toggleGroup) = (ribbon.Rect, window)));
    }

    /// <summary>Shows the chapter's entries from its beginning.</summary>
    public void SetChapter(RulebookChapter chapter)
    {
        var entries = chapter.Content;
        while (_contentEntityViews.Count < Math.Min(entries.Count, MostEntries))
            _contentEntityViews.Add(Builders.Build(() => ContentEntityView.Build(_scrollRect.Content.Owner)));
        for (var i = 0; i < _contentEntityViews.Count; i++)
        {
            _contentEntityViews[i].Owner.SetActive(i < entries.Count);
            if (i < entries.Count)
                _contentEntityViews[i].Set(entries[i]);
        }
        _scrollRect.VerticalNormalizedPosition = 1;
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        OnNewCategoryWillBeShown(settingsCategories[0].toggleObject);
    }

    protected override void OnNewCategoryWillBeShown(Toggle toggle) => SetChapter(_rulebookChapterByToggle[toggle]);

    /// <summary>All chapters share one page.</summary>
    protected override void ToggleWithoutAnimation(Toggle chosen)
    {
        base.ToggleWithoutAnimation(chosen);
        var page = settingsCategories[0].contentParent;
        page.Get<CanvasGroup>()!.Alpha = 1;
        page.SetActive(true);
    }
}
