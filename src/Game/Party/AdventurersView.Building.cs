using System.Numerics;
using Movra.ControllersAndViews;
using Movra.Runtime;

namespace Movra.Game.View;

public sealed partial class AdventurersView
{
    /// <summary>How wide the panel is, how large its entries are, and what it leaves free above, below and for its scrollbar.</summary>
    readonly record struct Shape(float Width, float Scale, float Top = StatusBar, float Bottom = 0, float Scrollbar = 0)
    {
        public static Shape Between(in Shape a, in Shape b, float share) => new(float.Lerp(a.Width, b.Width, share),
            float.Lerp(a.Scale, b.Scale, share), float.Lerp(a.Top, b.Top, share), float.Lerp(a.Bottom, b.Bottom, share),
            float.Lerp(a.Scrollbar, b.Scrollbar, share));
    }

    /// <summary>A column at the left; over most of the board for the texts of all cards; or the whole window for all cards of one.</summary>
    static readonly Shape Column = new(ColumnWidth, 1), Details = new(900, 0.82f, Scrollbar: 14), Alone = new(1280, 1.18f, 112);

    /// <summary>While the player looks at the party, the ways to other places lie below it.</summary>
    static readonly Shape AboveWays = Details with { Bottom = NavigationPanel.PanelHeight };

    /// <summary>The left edge of the screen belongs to the party, from top to bottom.</summary>
    internal const float ColumnWidth = 300;

    const float StatusBar = 56;
    const float FootTop = 506, FootHeight = 46;

    /// <summary>So little of the board isn't worth seeing below the entries: they would cut through the sign of the firewood.</summary>
    const float NarrowGap = 120;

    SceneObject _panel = null!, _list = null!, _footer = null!;
    Image _ground = null!;
    ScrollView _scrollRect = null!;
    SelectableComponentUI _selectableComponentUI = null!;
    AbilitySlotsView _abilitySlotsView = null!;
    CampAbilitySlotView _campAbilitySlotView = null!;
    Shape _shape = Column, _nextShape = Column;
    bool _isGroundWhole = true;

    /// <summary>The place below the entries while the panel is a column.</summary>
    public SceneObject Foot { get; private set; } = null!;

    /// <param name="parent">Lies on a canvas before the camera, for the sake of the solid dice.</param>
    public static AdventurersView Build(SceneObject parent) => Builders.Build(() =>
    {
        var party = Ui.Node(parent, "Party");
        var slots = AbilitySlotsView.Build(party);
        var panel = Ui.Node(party, "Panel");
        panel.Rect.Fill(0, 0, 0, 1, 0, 0, -ColumnWidth, StatusBar);
        var scroll = Ui.ScrollView(panel);
        scroll.Viewport!.Fill();
        scroll.Movement = ScrollMovement.Clamped;
        var ground = Ui.Plate(scroll.Owner, "Panel");
        ground.Transform.SetAsFirstSibling();
        ground.Rect.Fill(-8, -8, -2, -6);
        var foot = Ui.Node(panel, "Foot").At(6, FootTop, ColumnWidth - 12, FootHeight);
        return party.Add<AdventurersView>(view =>
        {
            (view._panel, view._scrollRect, view._list, view._abilitySlotsView) = (panel, scroll, scroll.Content.Owner, slots);
            (view._ground, view.Foot) = (ground, foot);
            view._selectableComponentUI = panel.Add<SelectableComponentUI>();
            view._campAbilitySlotView = CampAbilitySlotView.Build(view._list);
            view._footer = Ui.Node(view._list, "Footer").Sized(height: 0);
        });
    });

    /// <summary>The column at the left edge, which widens while cards are chosen.</summary>
    public RectTransform Panel => _panel.Rect;

    /// <summary>The place for what the resting adventurer alone can do stands in the camp as well.</summary>
    public CampAbilityOnBoardView CampAbilityOnBoard { set => _campAbilitySlotView.OnBoard = value; }

    // What a tutorial points at.
    internal RectTransform CampAbilityPlace => _campAbilitySlotView.TilePlace;
    internal AbilitySlotsView AbilitySlots => _abilitySlotsView;

    /// <summary>While texts lie over the board beside the entries: how far down from the upper edge of the window they reach.</summary>
    internal float? EndOfDetails => _nextShape == Details && _panel.ActiveInHierarchy ? Details.Top + EntriesHeight : null;

    float EntriesHeight => (_scrollRect.Content.Height - _footer.Rect.Height) * _scrollRect.Content.LocalScale.Y;

    void RefreshShape(VisibleElementsData data)
    {
        _panel.SetActive(data.VisibleAdventurers.Count > 0);
        // Creatures that stand behind the entries must not peep out below them.
        _isGroundWhole = data.AbilityVisibilityState == AbilityVisibilityStateType.ShowCampAbilityDetails ? _gameModel.CreatureLineHolder.CardsCount > 0
            : !data.ShowDetails && !data.VisibleAdventurers.All(adventurer => adventurer.IsResting);
        Foot.SetActive(!data.ShowDetails);
        ChangeTo(!data.ShowDetails ? Column : data is { ShowUnequippedCards: true, VisibleAdventurers.Count: 1 } ? Alone
            : _isPartyShown ? AboveWays : Details);
        RefreshGround();
    }

    /// <summary>Leaves the board free where there are no entries, except below the column that holds more than them.</summary>
    void RefreshGround()
    {
        var panel = _panel.Rect.Height;
        var free = panel - EntriesHeight;
        if (_isGroundWhole || _nextShape == Alone || free < NarrowGap)
            free = 0;
        // It begins below the status bar. Alone in the window, it leaves no edge of the board, even while the bar changes.
        var (right, top) = _nextShape == Alone ? (-14, -Alone.Top - 14) : (-2, -12);
        _ground.Rect.Fill(-8, free - 8, right, top);
        // Below the column the board is pressed as anywhere else. While cards are chosen, nothing behind them is.
        _scrollRect.Owner.Get<Image>()!.CatchesPointer = _nextShape != Column;
    }

    void ChangeTo(Shape next)
    {
        if (_nextShape == next)
            return;
        var from = _shape;
        _nextShape = next;
        Tweens.Kill(this);
        Tween.Play(AnimationConsts.AdventurerChangeSizeDuration, share => Take(Shape.Between(from, next, share)), this);
    }

    void Take(Shape shape)
    {
        _shape = shape;
        _panel.Rect.Fill(0, 0, 0, 1, 0, shape.Bottom, -shape.Width, shape.Top);
        var list = _scrollRect.Content;
        list.LocalScale = new Vector3(shape.Scale, shape.Scale, 1);
        list.SizeDelta = list.SizeDelta with { X = (shape.Width - shape.Scrollbar) / shape.Scale - shape.Width };
    }
}
