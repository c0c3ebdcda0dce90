namespace Engine;

/// <summary>A text in its node's rectangle. It doesn't take taps.</summary>
public sealed class Label : Graphic
{
    readonly TextLayout _layout = new();
    TextLayout? _measured;
    TextStyle _style = new();
    string _text = "";
    int _shownCharacters = int.MaxValue;

    public Label() => TakesTaps = false;

    public Label(string text, TextStyle style) : this() => (_text, _style) = (text, style);

    public string Text
    {
        get => _text;
        set
        {
            if (_text == value)
                return;
            _text = value;
            Repaint();
            TextChanged?.Invoke(this);
        }
    }

    public TextStyle Style { get => _style; set => Set(ref _style, value); }

    /// <summary>How many characters are shown; the others keep their places.</summary>
    public int ShownCharacters { get => _shownCharacters; set => Set(ref _shownCharacters, value); }

    /// <summary>The text as it stands in the rectangle now.</summary>
    public TextLayout Layout
    {
        get
        {
            _layout.Set(_text, _style, Rect.Size);
            _layout.ShownCharacters = _shownCharacters;
            return _layout;
        }
    }

    /// <summary>The width with no line broken.</summary>
    public float PreferredWidth => Layout.PreferredWidth;

    /// <summary>Where a character begins, from the left edge; the end of the text for the one after the last.</summary>
    public float PlaceOf(int character)
    {
        var layout = Layout;
        var start = (Rect.Width - layout.Size.X) * _style.Align switch { TextAlign.Left => 0, TextAlign.Right => 1, _ => .5f };
        return character < layout.CharacterCount ? layout.Character(character).Min.X : start + layout.Size.X;
    }

    public event Action<Label>? TextChanged;

    protected internal override void Paint(Painter painter) => painter.Draw(Layout);

    internal override float? Measure(int axis, bool least)
    {
        var share = least ? (_style.SmallestSize ?? _style.Size) / _style.Size : 1;
        if (axis == 0)
            return PreferredWidth * (least && _style.Wrap ? .3f : share);
        _measured ??= new();
        _measured.Set(_text, _style, new(Rect.Size.X, float.PositiveInfinity));
        return _measured.Size.Y * share;
    }
}
