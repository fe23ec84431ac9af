using System.Numerics;
using Movra.ControllersAndViews;
using Movra.Managers;
using Movra.Runtime;

namespace Movra.Game;

/// <summary>Tells of new achievements, one after the other, while nothing else wants to be looked at.</summary>
public sealed class AchievementNotes : Component
{
    const int Order = 50;
    const float Width = 412, Height = 74, CoinSize = 50;

    /// <summary>Seconds. A note that has to go before it could be read comes again.</summary>
    const float Sliding = 0.3f, Reading = 2, Rest = 2.5f;

    /// <summary>On the board a note hangs from the status bar, left of the counters; elsewhere in the corner.</summary>
    const float BesideCounters = -508, InCorner = -6;

    readonly Queue<Achievement_core> _waiting = [];
    SceneObject _note = null!;
    Image _coin = null!;
    Label _title = null!, _description = null!;
    TweenSequence? _showing;
    GameplayController? _table;
    float _place;

    /// <summary>What it says now; nothing while no note is seen.</summary>
    public string Title => _note.ActiveSelf ? _title.Text : "";

    public static AchievementNotes Build() => Builders.Build(() =>
    {
        var screen = MainCanvasManager.BuildScreen("Achievements", Order);
        screen.Add<CanvasGroup>(group => group.BlocksPointer = false);
        return screen.Add<AchievementNotes>(it =>
        {
            it._note = Ui.Plate(screen, "Panel").Owner;
            Ui.Plate(it._note, "FrameChosen");
            it._coin = Ui.Picture(it._note, "Achievements/ic_A_01");
            it._coin.Rect.Place(0, 0.5f, 14, 0, CoinSize, CoinSize);
            it._title = AddText(it._note, Colours.Light, 21, top: 6, height: 27);
            it._description = AddText(it._note, Colours.Text, 15, top: 31, height: 36).Shrinking(13, wrap: true);
            it._note.SetActive(false);
        });
    });

    public void Add(Achievement_core achievement) => _waiting.Enqueue(achievement);

    protected override void OnUpdate()
    {
        if (_waiting.Count == 0 && !_note.ActiveSelf)
            return;
        if (!_table.Exists())
            _table = Scenes.FindAll<GameplayController>().FirstOrDefault();
        var table = _table;
        var place = table is { IsOver: false } ? BesideCounters : InCorner;
        if (_note.ActiveSelf)
        {
            if (table is { HasToChoose: true } || IsCovered() || _place != place)
                TakeAway();
        }
        else if (_waiting.Count > 0 && table is null or { IsCalm: true } && !IsCovered())
            Show(_waiting.Peek(), _place = place);
    }

    static bool IsCovered() => PopUpWindow.IsAnyPopupInstanceVisible()
        || Scenes.FindAll<PauseMenuController>().Any(pause => pause.IsVisible)
        || Scenes.FindAll<LoadingView>().Any(loading => loading.IsBusy);

    void Show(Achievement_core achievement, float fromTheRight)
    {
        _coin.Sprite = Sprites.Get(achievement.GetUnlockedSprite()!);
        (_title.Text, _description.Text) = (achievement.GetLocalizedTitle(), achievement.GetLocalizedDescription());
        _note.Rect.Place(1, 1, fromTheRight, 0, Width, Height);
        _note.Rect.Pivot = new Vector2(1, 0);
        _note.SetActive(true);
        FxSingleton_core.Instance.PlayFx(SoundType_core.PopupShow);
        _showing = new TweenSequence(this);
        _showing.Append(Slide(-Height).Ease(Eases.OutBack));
        _showing.Pause(Reading);
        _showing.Call(() => _waiting.Dequeue());
        _showing.Pause(Rest);
        _showing.Append(Slide(0).Ease(Eases.InCubic));
        _showing.Call(TakeAway);
    }

    void TakeAway()
    {
        Tweens.Kill(this);
        _note.SetActive(false);
    }

    Tween Slide(float y) => Tween.To(() => _note.Rect.AnchoredPosition,
        place => _note.Rect.AnchoredPosition = place, _note.Rect.AnchoredPosition with { Y = y }, Sliding, this);

    static Label AddText(SceneObject note, Vector4 colour, float size, float top, float height)
    {
        var label = Ui.Text(note, "", new TextStyle { Size = size, Bold = colour == Colours.Light });
        label.Colour = colour;
        label.Rect.Fill(0, 1, 1, 1, CoinSize + 26, -top - height, 14, top);
        return label;
    }
}
