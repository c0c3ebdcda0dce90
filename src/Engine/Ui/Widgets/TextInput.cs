using System.Text;

namespace Engine;

/// <summary>A line that the player types. A tap on it takes the keyboard, a tap elsewhere gives it back.</summary>
public sealed class TextInput : Component, IClickable
{
    const float BlinkTime = .5f, RepeatDelay = .4f, RepeatTime = .04f;

    static readonly Key[] Editing = [Key.Backspace, Key.Delete, Key.Left, Key.Right, Key.Home, Key.End];

    int _caret;
    double _focusedAt, _typedAt, _nextRepeat;
    Key? _held;

    public Label Label { get; set; }

    /// <summary>The line that shows where the next letter goes.</summary>
    public Image? Caret { get; set; }

    public int MaxLength { get; set; } = 20;

    public bool Editable
    {
        get;
        set
        {
            field = value;
            IsFocused &= value;
        }
    } = true;

    public bool IsFocused
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value && Editable;
            _caret = Text.Length;
            _focusedAt = _typedAt = Clock.UnscaledTime;
        }
    }

    public string Text
    {
        get => Label.Text;
        set
        {
            var text = value.Length <= MaxLength ? value : value[..Before(value, MaxLength + 1)];
            _caret = Math.Min(_caret, text.Length);
            if (text == Label.Text)
                return;
            Label.Text = text;
            Changed?.Invoke(text);
        }
    }

    public event Action<string>? Changed;

    /// <summary>The player has pressed the enter key.</summary>
    public event Action<string>? Entered;

    public void Clear() => Text = "";

    void IClickable.OnClick(Pointer pointer) => IsFocused = true;

    protected internal override void OnDisable() => IsFocused = false;

    protected internal override void OnUpdate()
    {
        if (IsFocused)
            Listen(Runtime.Current.Input);
        ShowCaret();
    }

    void Listen(Input input)
    {
        // Quick taps that were meant for what was here before don't take the keyboard away.
        foreach (var pointer in Runtime.Current.Pointers.Down)
        {
            var field = pointer.Pressed?.Node.GetInParents<TextInput>();
            if (field != this && (field is not null || pointer.IsMeantFor(_focusedAt)))
            {
                IsFocused = false;
                return;
            }
        }
        var (written, isCommand) = (0, WasHeld(Key.Control) || WasHeld(Key.Command));
        foreach (var (key, after) in input.State.Strikes)
        {
            Write(input.State.Text[written..after]);
            written = after;
            if (key == Key.V && isCommand)
                Write(Runtime.Current.Host.Clipboard);
            else if (Editing.Contains(key))
            {
                Edit(key);
                (_held, _nextRepeat) = (key, Clock.UnscaledTime + RepeatDelay);
            }
        }
        Write(input.State.Text[written..]);
        Repeat(input);
        if (input.IsPressed(Key.Enter))
        {
            IsFocused = false;
            Entered?.Invoke(Text);
        }
        else if (input.IsPressed(Key.Escape))
            IsFocused = false;

        // In a slow frame, the key may be up already.
        bool WasHeld(Key key) => input.IsHeld(key) || input.IsReleased(key);
    }

    void Write(string text)
    {
        foreach (var letter in text.EnumerateRunes())
            if (!Rune.IsControl(letter) && Text.Length + letter.Utf16SequenceLength <= MaxLength)
                Change(Text.Insert(_caret, letter.ToString()), _caret + letter.Utf16SequenceLength);
    }

    /// <summary>A key that is kept down strikes again and again.</summary>
    void Repeat(Input input)
    {
        for (; _held is { } key && input.IsHeld(key) && Clock.UnscaledTime >= _nextRepeat; _nextRepeat += RepeatTime)
            Edit(key);
    }

    void Edit(Key key)
    {
        var (before, after) = (Before(Text, _caret), Math.Min(Text.Length, _caret + (char.IsHighSurrogate(Text.ElementAtOrDefault(_caret)) ? 2 : 1)));
        if (key == Key.Backspace)
            Change(Text[..before] + Text[_caret..], before);
        else if (key == Key.Delete)
            Change(Text[.._caret] + Text[after..], _caret);
        else
            Change(Text, key switch { Key.Left => before, Key.Right => after, Key.Home => 0, _ => Text.Length });
    }

    /// <summary>Where the letter before a place begins: an emoji takes two characters.</summary>
    static int Before(string text, int place) => Math.Max(0, place - (place > 1 && char.IsLowSurrogate(text[place - 1]) ? 2 : 1));

    void Change(string text, int caret)
    {
        Text = text;
        _caret = Math.Clamp(caret, 0, Text.Length);
        _typedAt = Clock.UnscaledTime;
    }

    void ShowCaret()
    {
        if (Caret is null)
            return;
        var isOn = IsFocused && (Clock.UnscaledTime - _typedAt) % (2 * BlinkTime) < BlinkTime;
        Caret.Alpha = isOn ? 1 : 0;
        if (isOn)
            Caret.Rect.Position = Label.Rect.ToWorld(new(Label.Rect.Min.X + Label.PlaceOf(_caret), Label.Rect.Center.Y, 0));
    }
}
