using Movra.ControllersAndViews;
using Movra.Logic;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>What the lasting effects do, one below the other.</summary>
public sealed class PerksPanelDetailsView : Component
{
    const float Width = 460, RowHeight = 60, Left = 312, Bottom = 108;

    readonly List<PerkDetailsView> _perkViews = [];
    readonly List<SceneObject> _separators = [];
    CanvasGroup _canvasGroup = null!;
    bool _isOpen;

    public static PerksPanelDetailsView Build(SceneObject board)
    {
        var list = Ui.Column(board, "What the effects do", spacing: 0, new Padding(18, 6)).OnPlate("Panel").Fitted(horizontal: Fit.Unconstrained);
        list.Rect.Place(0, 0, Left, Bottom, Width, 0);
        list.SetActive(false);
        return list.Add<PerksPanelDetailsView>(view => view._canvasGroup = list.Add<CanvasGroup>());
    }

    public void Initialize(IReadOnlyList<PerkVisualData> perks)
    {
        foreach (var perk in perks)
        {
            _perkViews.Add(PerkDetailsView.Build(Owner, perk, RowHeight));
            var line = Ui.Node(Owner, "Line").Sized(height: 2);
            line.Add<Image>(image => (image.Colour, image.CatchesPointer) = (Colours.QuietLine, false));
            _separators.Add(line);
        }
    }

    public void Show(List<PerkType> perks)
    {
        if (_isOpen)
            return;
        // Two attacks are left: the second sign alone says it.
        perks.Remove(PerkType.IncreaseDirectDamageBy2PerRevealedCreature1);
        foreach (var (view, separator) in _perkViews.Zip(_separators))
        {
            var isShown = perks.Contains(view.PerkType);
            view.Owner.SetActive(isShown);
            separator.SetActive(isShown);
        }
        _separators.FindLast(separator => separator.ActiveSelf)?.SetActive(false);
        _isOpen = true;
        _canvasGroup.Alpha = 0;
        Owner.SetActive(true);
        _canvasGroup.FadeTo(1, AnimationConsts.ExtraViewFadeDuration);
    }

    public void Hide()
    {
        if (!_isOpen)
            return;
        _isOpen = false;
        _canvasGroup.FadeTo(0, AnimationConsts.ExtraViewFadeDuration).OnComplete(() => Owner.SetActive(false));
    }
}

/// <summary>One effect with its text.</summary>
public sealed class PerkDetailsView : Component
{
    const float IconSize = 40;

    public PerkType PerkType { get; private set; }

    public static PerkDetailsView Build(SceneObject list, PerkVisualData data, float height)
    {
        var row = Ui.Row(list, $"{data.Type}", spacing: 18).Sized(height: height);
        var icon = Ui.Picture(row, data.Image.Name);
        icon.Colour = Colours.Amber;
        icon.Owner.Sized(IconSize, IconSize);
        var text = Ui.Text(row, data.LocalizedDescription, 19).Shrinking(13, wrap: true);
        text.Colour = Colours.Light;
        text.Owner.Sized(height: height).Growing();
        return row.Add<PerkDetailsView>(view => view.PerkType = data.Type);
    }
}
