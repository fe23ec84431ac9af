using System.Numerics;

namespace Movra.Runtime;

public enum EndEditReason
{
    /// <summary>Something else was pressed or selected.</summary>
    LeftField,
    Submitted,
    /// <summary>The text is again what it was before.</summary>
    Cancelled,
}

/// <summary>A text that the player writes.</summary>
public class InputField : Selectable, IPointerClick, ISubmit, IBeginDrag, IDrag
{
    const char Dot = '\u2022';
    const float CaretRoom = 4;

    readonly TextEditor _editor = new();
    readonly KeyRepeat _keys = new();
    string _textBefore = "";
    ContentType _contentType;
    Caret _caret = null!;
    int _activatedIn, _endedIn = -1;
    bool _hasTakenBack;

    public ControlEvent<string> ValueChanged { get; } = new();
    public ControlEvent<string> Submitted { get; } = new();
    public ControlEvent<string> EndEdit { get; } = new();

    /// <summary>Raised when the player can write, however they came here.</summary>
    public event Action? Activated;

    /// <summary>Raised when a key leads out of the text, up or down. Whoever listens ends the writing if there is somewhere to go.</summary>
    public event Action<Direction>? Passed;

    /// <summary>Shows what is written, and what to write while nothing is.</summary>
    public Label TextLabel { get; set; } = null!;
    public Graphic? Placeholder { get; set; }

    /// <summary>The colour of selected letters' ground and of the caret.</summary>
    public Vector4 SelectionColour { get; set; } = Colours.White.Fade(0.5f);
    public Vector4 CaretColour { get; set; } = Colours.White;

    /// <summary>Whether Enter begins a new line instead of ending the writing.</summary>
    public bool MultiLine { get; set; }

    /// <summary>Whether Escape keeps the text and is meant for the window. Otherwise it takes back what was written.</summary>
    public bool LeavesEscape { get; set; }

    public int CharacterLimit { get => _editor.CharacterLimit; set => _editor.CharacterLimit = value; }

    /// <summary>May change the text after each change by the player.</summary>
    public Func<string, string>? Correct { get; set; }

    public ContentType ContentType
    {
        get => _contentType;
        set
        {
            _contentType = value;
            _editor.Filter = ContentFilter.For(value);
            ShowText();
        }
    }

    internal TextEditor Editor => _editor;

    public string Text { get => _editor.Text; set => Set(value, notify: true); }
    public int CaretPosition { get => _editor.Caret; set => MoveCaret(value, select: false); }

    /// <summary>Whether letters that are typed go into this field.</summary>
    public bool IsEditing { get; private set; }

    /// <summary>Whether keys belong to the text: also the one that just ended the writing.</summary>
    public bool TakesKeys => IsEditing || Time.Frame == _endedIn;

    /// <summary>Whether Escape has something to take back, or just did.</summary>
    public bool TakesEscape => IsEditing ? !LeavesEscape && Text != _textBefore : Time.Frame == _endedIn && _hasTakenBack;

    /// <summary>How the last writing ended; to be read in <see cref="EndEdit"/>.</summary>
    public EndEditReason EndReason { get; private set; }

    /// <summary>Where the tabulator leads.</summary>
    protected virtual Selectable? NextField => Right ?? Down;

    public void SetTextWithoutNotify(string text) => Set(text, notify: false);

    /// <summary>Selects the field and begins writing, with the whole text selected.</summary>
    public void Activate()
    {
        if (!IsUsable || IsEditing)
            return;
        Select();
        (IsEditing, _textBefore, _activatedIn) = (true, Text, Time.Frame);
        _editor.SelectAll();
        _keys.Forget();
        ShowText();
        Activated?.Invoke();
    }

    public void Deactivate(EndEditReason reason = EndEditReason.LeftField)
    {
        if (!IsEditing)
            return;
        (IsEditing, EndReason, _endedIn) = (false, reason, Time.Frame);
        _hasTakenBack = reason == EndEditReason.Cancelled && Text != _textBefore;
        if (_hasTakenBack)
            Text = _textBefore;
        MoveCaret(0, select: false);
        if (reason == EndEditReason.Submitted)
            Submitted.Raise(Text);
        EndEdit.Raise(Text);
    }

    public virtual void OnPointerClick(PointerEvent pointer)
    {
        if (pointer.Button != MouseButton.Left || IsEditing)
            return;
        Activate();
        // Whoever comes back to a long text wants to go on with it, not to replace it.
        if (MultiLine && IsEditing && LetterAt(pointer) is { } letter)
            MoveCaret(letter, select: false);
    }

    public override void OnPointerDown(PointerEvent pointer)
    {
        base.OnPointerDown(pointer);
        if (IsEditing && LetterAt(pointer) is { } letter)
            MoveCaret(letter, select: IsShiftDown);
    }

    public void OnBeginDrag(PointerEvent pointer)
    {
        Activate();
        if (IsEditing && LetterAt(pointer) is { } letter)
            MoveCaret(letter, select: false);
    }

    public void OnDrag(PointerEvent pointer)
    {
        if (IsEditing && LetterAt(pointer) is { } letter)
            MoveCaret(letter, select: true);
    }

    public virtual void OnSubmit(PointerEvent pointer) => Activate();

    public override void OnDeselect(PointerEvent pointer)
    {
        Deactivate();
        base.OnDeselect(pointer);
    }

    protected internal override void OnCreated()
    {
        var caret = new SceneObject($"{Owner.Name} Input Caret", Owner, flat: true);
        caret.Rect.Fill();
        _caret = caret.Add<Caret>(it => (it.Field, it.CatchesPointer) = (this, false));
    }

    protected internal override void OnEnabled()
    {
        base.OnEnabled();
        ShowText();
    }

    protected internal override void OnDisabled()
    {
        Deactivate();
        base.OnDisabled();
    }

    protected internal override void OnRectChanged() => ScrollToCaret();

    protected internal override void OnUpdate()
    {
        // The key that began the writing is not part of it.
        if (!IsEditing || Time.Frame == _activatedIn)
            return;
        var before = Text;
        if (Input.TypedText.Length > 0)
        {
            _editor.Insert(Input.TypedText);
            ShowText();
        }
        ReadKeys();
        if (Text != before)
            OnWritten();
    }

    static bool IsShiftDown => Input.IsDown(Key.LeftShift) || Input.IsDown(Key.RightShift);

    void ReadKeys()
    {
        var select = IsShiftDown;
        var control = Input.IsDown(Key.LeftControl) || Input.IsDown(Key.RightControl);
        var key = _keys.Next();
        switch (key)
        {
            case Key.Backspace: _editor.Delete(-1, control); break;
            case Key.Delete: _editor.Delete(1, control); break;
            case Key.Left: _editor.Move(-1, control, select); break;
            case Key.Right: _editor.Move(1, control, select); break;
            case Key.Up when Line.Start == 0: Pass(Direction.Up); return;
            case Key.Down when LineEnd == Text.Length: Pass(Direction.Down); return;
            case Key.Up: MoveLine(-1, select); break;
            case Key.Down: MoveLine(1, select); break;
            case Key.Home: _editor.MoveTo(control ? 0 : Line.Start, select); break;
            case Key.End: _editor.MoveTo(control ? Text.Length : LineEnd, select); break;
            case Key.Enter or Key.KeypadEnter when MultiLine: _editor.Insert("\n"); break;
            case Key.Enter or Key.KeypadEnter: Deactivate(EndEditReason.Submitted); return;
            case Key.Escape: Deactivate(LeavesEscape ? EndEditReason.LeftField : EndEditReason.Cancelled); return;
            case Key.Tab: GoToNextField(); return;
            case Key.A when control: _editor.SelectAll(); break;
            case Key.C or Key.X when control && !IsSecret: Devices.Input.Clipboard = _editor.Selection; break;
            case Key.V when control: _editor.Insert(Devices.Input.Clipboard.ReplaceLineEndings(MultiLine ? "\n" : " ")); break;
            case Key.None: return;
        }
        if (key == Key.X && control && !IsSecret)
            _editor.Delete();
        ShowText();
    }

    /// <summary>
    /// Goes on to the control to the right of this one, or else below; only what its builder linked counts. After the last one the way leads
    /// down, out of the text.
    /// </summary>
    void GoToNextField()
    {
        if (NextField is not { } next)
        {
            Pass(Direction.Down);
            return;
        }
        next.Select();
        (next as InputField)?.Activate();
    }

    void Pass(Direction direction)
    {
        if (Passed == null)
            Deactivate();
        else
            Passed(direction);
    }

    bool IsSecret => _contentType is ContentType.Password or ContentType.Pin;

    TextLineArea Line => TextLabel.Setting.Lines.LastOrDefault(line => _editor.Caret >= line.Start);
    int LineEnd => Line.End > Line.Start && Text[Line.End - 1] == '\n' ? Line.End - 1 : Line.End;

    void MoveLine(int way, bool select)
    {
        var caret = TextLabel.Setting.CaretAt(_editor.Caret);
        _editor.MoveTo(TextLabel.Setting.CharacterAt(new Vector2(caret.X, caret.Y + caret.Height * (0.5f + way))), select);
    }

    int? LetterAt(PointerEvent pointer)
    {
        if (TextLabel.Rect.FromScreen(pointer.Position) is not { } point)
            return null;
        return Text.Length == 0 ? 0 : TextLabel.CharacterAt(point);
    }

    void MoveCaret(int letter, bool select)
    {
        _editor.MoveTo(letter, select);
        ShowText();
    }

    void OnWritten()
    {
        if (Correct != null)
            _editor.SetText(Correct(Text));
        ShowText();
        ValueChanged.Raise(Text);
    }

    void Set(string text, bool notify)
    {
        if (text == Text)
            return;
        _editor.SetText(text);
        ShowText();
        if (notify)
            ValueChanged.Raise(Text);
    }

    void ShowText()
    {
        TextLabel.Text = IsSecret ? new string(Dot, Text.Length) : Text;
        Placeholder?.Enabled = Text.Length == 0;
        ScrollToCaret();
        _caret?.Refresh();
    }

    /// <summary>Moves a text that is larger than the field, so that the caret is seen.</summary>
    void ScrollToCaret()
    {
        var (place, room) = (TextLabel.Rect, ((RectTransform)TextLabel.Transform.Parent!).Size);
        if (room.X <= CaretRoom * 2)
            return;
        var caret = TextLabel.Setting.CaretAt(_editor.Caret);
        if (MultiLine)
        {
            var hidden = Math.Max(0, TextLabel.Setting.Size.Y - room.Y);
            var up = Math.Min(Math.Max(place.OffsetMax.Y, caret.Y + caret.Height - room.Y), Math.Min(caret.Y, hidden));
            place.AnchoredPosition += new Vector2(0, up - place.OffsetMax.Y);
        }
        else
        {
            var left = Math.Clamp(-place.OffsetMin.X, caret.X - room.X + CaretRoom, Math.Max(0, caret.X - CaretRoom));
            place.AnchoredPosition -= new Vector2(left + place.OffsetMin.X, 0);
        }
    }
}
