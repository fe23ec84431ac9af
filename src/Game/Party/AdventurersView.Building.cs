using System.Numerics;
using Movra.ControllersAndViews;
using Movra.Runtime;

namespace Movra.Game.View;

public sealed partial class AdventurersView
{
    /// <summary>The panel is a column at the left, and grows over the board for the texts of the cards, which are drawn smaller.</summary>
    const float ColumnWidth = 300, DetailsWidth = 900, DetailsScale = 0.82f, StatusBar = 56;
    const float FootTop = 506, FootHeight = 46;

    SceneObject _panel = null!, _list = null!, _footer = null!;
    Image _ground = null!;
    ScrollView _scrollRect = null!;
    SelectableComponentUI _selectableComponentUI = null!;
    AbilitySlotsView _abilitySlotsView = null!;
    CampAbilitySlotView _campAbilitySlotView = null!;
    float _openness;
    bool _isWide;

    /// <summary>The place below the entries while the panel is a column.</summary>
    public SceneObject Foot { get; private set; } = null!;

    /// <param name="parent">Lies on a canvas before the camera, for the sake of the solid dice.</param>
    public static AdventurersView Build(SceneObject parent) => Builders.Build(() =>
    {
        var party = Ui.Node(parent, "Party");
        var slots = AbilitySlotsView.Build(party);
        var panel = Ui.Node(party, "Panel");
        panel.Rect.Fill(0, 0, 0, 1, 0, 0, -ColumnWidth, StatusBar);
        var ground = Ui.Plate(panel, "Panel");
        ground.Rect.Fill(-8, -8, -2, -6);
        var scroll = Ui.ScrollView(panel);
        scroll.Viewport!.Fill();
        scroll.Movement = ScrollMovement.Clamped;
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

    void RefreshShape(VisibleElementsData data)
    {
        _panel.SetActive(data.VisibleAdventurers.Count > 0);
        // At the camp the panel leaves the board free.
        var height = data.AbilityVisibilityState == AbilityVisibilityStateType.ShowCampAbility
            ? data.VisibleAdventurers.Count * AdventurerView.BASE_SECTION_HEIGHT + CampAbilitySlotView.Height : _panel.Rect.Height;
        _ground.Rect.Fill(-8, _panel.Rect.Height - height - 8, -2, -6);
        Foot.SetActive(!data.ShowDetails);
        if (data.ShowDetails == _isWide)
            return;
        _isWide = data.ShowDetails;
        Tweens.Kill(this);
        Tween.To(() => _openness, Widen, _isWide ? 1 : 0, AnimationConsts.AdventurerChangeSizeDuration, this);
    }

    void Widen(float openness)
    {
        _openness = openness;
        var (width, scale) = (float.Lerp(ColumnWidth, DetailsWidth, openness), float.Lerp(1, DetailsScale, openness));
        _panel.Rect.Fill(0, 0, 0, 1, 0, 0, -width, StatusBar);
        var list = _scrollRect.Content;
        list.LocalScale = new Vector3(scale, scale, 1);
        list.SizeDelta = list.SizeDelta with { X = width / scale - width };
    }
}
