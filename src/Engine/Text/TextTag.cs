using System.Globalization;

namespace Engine;

/// <summary>An opening tag. Measures are shares of the style's font size.</summary>
readonly record struct TextTag(TextTagKind Kind, float Value = 0, Color Color = default)
{
    public static TextTagKind? KindOf(ReadOnlySpan<char> name) => name switch
    {
        "b" => TextTagKind.Bold,
        "color" => TextTagKind.Color,
        "size" => TextTagKind.Size,
        "voffset" => TextTagKind.Raise,
        "cspace" => TextTagKind.Spacing,
        "space" => TextTagKind.Space,
        "line-height" => TextTagKind.LineHeight,
        "uppercase" => TextTagKind.Uppercase,
        _ => null,
    };

    /// <summary>Reads what stands between the brackets; none when it is no tag.</summary>
    /// <param name="size">The size of the letters here, which is one em.</param>
    public static TextTag? Read(ReadOnlySpan<char> content, TextStyle style, float size)
    {
        var equals = content.IndexOf('=');
        if (KindOf(equals < 0 ? content : content[..equals]) is not { } kind)
            return null;
        if (kind is TextTagKind.Bold or TextTagKind.Uppercase)
            return equals < 0 ? new(kind) : null;
        if (equals < 0)
            return null;

        var value = Unquote(content[(equals + 1)..]);
        if (kind == TextTagKind.Color)
            return ReadColor(value) is { } color ? new(kind, 0, color) : null;
        return kind switch
        {
            TextTagKind.Size => ReadMeasure(value, style, percentOf: 1, size),
            // The height of a line is a share of the font's own line height, not of the size of its letters.
            TextTagKind.LineHeight => ReadMeasure(value, style, style.Font.Face.LineHeight, size) / style.Font.Face.LineHeight,
            _ => ReadMeasure(value, style, size, size),
        } is { } measure ? new(kind, measure) : null;
    }

    /// <summary>The value at the start, without its quotation marks.</summary>
    static ReadOnlySpan<char> Unquote(ReadOnlySpan<char> text)
    {
        var quoted = text.StartsWith("\"");
        if (quoted)
            text = text[1..];
        var end = text.IndexOf(quoted ? '"' : ' ');
        return end < 0 ? text : text[..end];
    }

    static float? ReadMeasure(ReadOnlySpan<char> value, TextStyle style, float percentOf, float em)
    {
        var unit = 1 / style.Size;
        if (value.EndsWith("%"))
            unit = percentOf / 100;
        else if (value.EndsWith("em"))
            unit = em;
        value = value.TrimEnd("%em");
        return float.TryParse(value, NumberStyles.Float, CultureInfo.InvariantCulture, out var number) ? number * unit : null;
    }

    static Color? ReadColor(ReadOnlySpan<char> value)
    {
        if (value.StartsWith("#"))
            return value.Length is 7 or 9 && uint.TryParse(value[1..], NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture, out var code)
                ? value.Length == 7 ? Color.Hex(code) : Color.Hex(code >> 8, (code & 255) / 255f)
                : null;
        return value switch
        {
            "white" => Color.White,
            "black" => Color.Black,
            "red" => Color.Hex(0xff0000),
            "green" => Color.Hex(0x00ff00),
            "blue" => Color.Hex(0x0000ff),
            "yellow" => Color.Hex(0xffeb04),
            "orange" => Color.Hex(0xff8000),
            "purple" => Color.Hex(0xa020f0),
            "grey" or "gray" => Color.Hex(0x808080),
            _ => null,
        };
    }
}
