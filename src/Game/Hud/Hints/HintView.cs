using System.Numerics;
using Movra.Logic;
using Movra.Logic.ObjectCore;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>The line that shows hints in white and warnings in red.</summary>
public sealed partial class HintView : Component
{
    const float TextFadeTime = 0.2f, MoveTime = 0.5f;

    /// <summary>A line that is fainter hasn't been read: its text changes at once.</summary>
    const float Readable = 0.15f;

    static readonly Vector4 _regularColor = Colours.White, _warningColor = Colours.FromHex(0xFF3D41);

    HintPresenter _hintPresenter = null!;
    SceneObject _view = null!, _room = null!, _line = null!, _bar = null!;
    Label _hintLabel = null!, _damageLabel = null!;
    RectTransform _highPosition = null!, _lowPosition = null!, _veryLowPosition = null!;
    CanvasGroup _canvasGroup = null!, _roomCanvasGroup = null!, _textCanvasGroup = null!;
    readonly List<SceneObject> _redOutlineObjects = [], _damageIndicators = [];
    FadeHelper _fadeHelper = null!, _textFadeHelper = null!;

    /// <summary>What the line says, or is about to say.</summary>
    string _text = "";
    bool _isWarning;
    float _roomWidth, _roomHeight, _growth;

    /// <summary>Stands at the left edge; the line is in the middle of what it leaves free.</summary>
    public RectTransform? Panel { get; set; }

    /// <summary>What lies over the upper part of the board, counted from the edge of the window.</summary>
    public Func<float> Covered { get; set; } = () => 0;

    internal RectTransform Place => _line.Rect;

    /// <summary>Of the line, while it lies at the lower edge of the window.</summary>
    internal float UpperEdge =>
        _text.Length > 0 && _hintPresenter.HintPositionType == HintPositionType.VeryLow ? _veryLowPosition.AnchoredPosition.Y : 0;

    /// <summary>Whether a note lies where the line is. A hint makes way for it, a warning doesn't.</summary>
    public Func<bool> IsNoteOpen { get; set; } = () => false;

    /// <summary>From the upper edge, wherever a new size of the window brings that.</summary>
    Vector2 HintPosition => PositionOf(_hintPresenter.HintPositionType);

    protected override void OnCreated()
    {
        _fadeHelper = new FadeHelper(_canvasGroup, _view, AnimationConsts.HintMessageLocationFadeOut);
        _textFadeHelper = new FadeHelper(_textCanvasGroup, _hintLabel.Owner, TextFadeTime);
        _textFadeHelper.FadeIn();
        _hintPresenter.EventTextMessageChanged += OnHintMessageChanged;
        _hintPresenter.EventTextWarningChanged += OnWarningChanged;
    }

    protected override void OnLateUpdate()
    {
        var taken = !_bar.ActiveSelf && Panel is { Owner.ActiveInHierarchy: true } ? Panel.Width : 0;
        _room.Rect.Fill(taken, 0, 0, 0);
        _roomCanvasGroup.Alpha = IsNoteOpen() && !_isWarning ? 0 : 1;
        if (_roomWidth != _room.Rect.Width || _growth != Label.Growth)
            SetWidth();
        if (_roomHeight != _room.Rect.Height)
        {
            _roomHeight = _room.Rect.Height;
            Tweens.Kill(_line);
            _line.Rect.AnchoredPosition = HintPosition;
        }
    }

    void OnHintMessageChanged(string text, ExpectedActionData_core? expectedActionData)
    {
        OnEADChanged(expectedActionData);
        OnTextChanged(text, isWarning: false);
    }

    void OnWarningChanged(string text) => OnTextChanged(text, isWarning: true);

    void OnTextChanged(string text, bool isWarning)
    {
        if (text == _text)
            return;
        var (wasEmpty, isEmpty) = (_text.Length == 0, text.Length == 0);
        (_text, _isWarning) = (text, isWarning);
        if (isEmpty)
            _fadeHelper.FadeOut();
        else if (wasEmpty || _canvasGroup.Alpha < Readable)
        {
            Tweens.Kill(_line);
            ShowText();
            _line.Rect.AnchoredPosition = HintPosition;
            _fadeHelper.FadeIn();
        }
        else
            Replace();
    }

    /// <summary>The text changes while the line is on its way to the new place.</summary>
    void Replace()
    {
        Tweens.Kill(_line);
        Tween.To(() => _line.Rect.AnchoredPosition, place => _line.Rect.AnchoredPosition = place, HintPosition, MoveTime, _line);
        _textFadeHelper.FadeOut(() =>
        {
            ShowText();
            _textFadeHelper.FadeIn();
        });
    }

    void ShowText()
    {
        (_hintLabel.Text, _hintLabel.Colour) = (_text, _isWarning ? _warningColor : _regularColor);
        _bar.SetActive(_hintPresenter.HintPositionType == HintPositionType.High);
        SetWidth();
    }

    void OnEADChanged(ExpectedActionData_core? expectedActionData)
    {
        var exhaust = expectedActionData as SelectAbilityCardToExhaustEAD;
        if (exhaust is { Source: ExhaustAbilitySourceType.Damage })
            _damageLabel.Text = $"{exhaust.Count}";
        _damageIndicators.ForEach(indicator => indicator.SetActive(exhaust is { Source: ExhaustAbilitySourceType.Damage }));
        _redOutlineObjects.ForEach(outline => outline.SetActive(exhaust != null));
    }

    Vector2 PositionOf(HintPositionType position) => position switch
    {
        HintPositionType.High => _highPosition.AnchoredPosition,
        HintPositionType.Low => _lowPosition.AnchoredPosition - new Vector2(0, MathF.Max(0, Covered() + Gap - Low)),
        HintPositionType.VeryLow => _veryLowPosition.AnchoredPosition - new Vector2(0, _room.Rect.Height),
        _ => Vector2.Zero,
    };
}
