using System.Numerics;
using Movra.Game.View.CreatureCards;
using Movra.Logic;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>Shows whose strike or power costs the watch ability cards, in the room that these leave free.</summary>
public sealed class StrikingCardView : Component
{
    const float Width = 262, Middle = -10, Gap = 6, LungeFrom = 0.8f;

    AdversityCardView _card = null!;
    FadeHelper _fadeHelper = null!;
    CreatureCardVisualDataSet _visualData = null!;
    GameplayMasterController? _masterController;
    GameModel? _gameModel;
    SelectAbilityCardToExhaustEAD? _shown;
    RectTransform _panel = null!;

    /// <summary>Lies above the card, which makes room for larger texts.</summary>
    public RectTransform? Hint { get; set; }

    public bool IsShown => _card.Owner.ActiveInHierarchy;

    /// <param name="panel">Stands at the left edge; the card takes the middle of the rest.</param>
    public static StrikingCardView Build(SceneObject parent, RectTransform panel) => Builders.Build(() =>
    {
        var room = Ui.Node(parent, "Who strikes");
        var place = Ui.Node(room, "Place");
        place.Rect.Place(0.5f, 0.5f, 0, Middle, CardFace.Size.X, CardFace.Size.Y);
        return room.Add<StrikingCardView>(it =>
        {
            var group = place.Add<CanvasGroup>(group => group.BlocksPointer = false);
            (it._panel, it._card) = (panel, AdversityCardView.Build(place, group));
            it._fadeHelper = new FadeHelper(group, place, AnimationConsts.ExtraViewFadeDuration);
        });
    });

    public void Initialize(CreatureCardVisualDataSet visualData, GameplayMasterController? masterController) =>
        (_visualData, _masterController) = (visualData, masterController);

    public void OnGameStateChanged(GameModel model)
    {
        _gameModel = model;
        Refresh();
    }

    public void OnShowWorldModeChanged() => Refresh();

    protected override void OnLateUpdate()
    {
        Rect.Fill(_panel.Width, 0, 0, GameStatusPresenter.Height);
        if (IsShown && Hint != null && Rect.FromScreen(Hint.ToScreen(0.5f, 0)) is { } below)
            _card.Place.AnchoredPosition = new Vector2(0,
                MathF.Min(Middle, below.Y - Rect.Area.At(0.5f, 0.5f).Y - Gap - Width / CardFace.Size.X * CardFace.Size.Y / 2));
    }

    void Refresh()
    {
        var exhaust = _masterController is { IsShowWorldModeOn: true } ? null : _gameModel?.GetFirstExpected() as SelectAbilityCardToExhaustEAD;
        var card = exhaust == null ? null : _gameModel!.CreatureCardsManager.GetCardById(exhaust.AdversityCardId);
        _fadeHelper.SetActive(card != null);
        if (card != null && exhaust != _shown)
        {
            _card.ShowFaceUp(card, _visualData);
            Lunge();
        }
        _shown = exhaust;
    }

    void Lunge()
    {
        var size = Width / CardFace.Size.X;
        Tweens.Kill(this);
        Tween.Value(LungeFrom, 1, AnimationConsts.ExtraViewFadeDuration, share => _card.Place.LocalScale = new Vector3(size * share), this)
            .Ease(Eases.OutBack);
    }
}
