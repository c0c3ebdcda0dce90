namespace Game;

/// <summary>A number in a round-ended plate. An icon overlaps its left end.</summary>
public sealed class Pill : Component
{
    internal Image? Picture { get; init; }
    internal Label Label { get; init; }

    public string Text { get => Label.Text; set => Label.Text = value; }
}

partial class Kit
{
    /// <summary>The time that is left. On offers it is red.</summary>
    /// <param name="width">The width of the plate, where something stands beside it. Null takes that of the text.</param>
    public Pill Timer(string text = "", bool isOffer = false, float size = 40, float? width = null)
    {
        var surface = Surfaces.Panel(isOffer ? new(0xD8343E, 0xA81E2A) : Tones.Navy, size * .86f);
        return width is { } given ? Fixed(surface, Art.Icon.Clock, text, Letters.Outlined(size), given, size * 1.72f)
            : Hugging(surface, Art.Icon.Clock, text, Letters.Outlined(size), size * 1.72f);
    }

    /// <summary>A short fact on a coloured ground, such as a level.</summary>
    /// <param name="width">The width of the tag. Null takes that of the text.</param>
    public Pill Tag(string text, TagLook look, float size = 44, float height = 77, float? width = null)
    {
        var surface = Surfaces.Panel(look.Tones, height / 2, look.Line, 5.5f, shadow: false);
        var style = Letters.Outlined(size, look.Line) with { Color = Color.Hex(look.Text) };
        return width is { } given ? Fixed(surface, null, text, style, given, height) : Hugging(surface, null, text, style, height);
    }

    /// <summary>A count or a name behind its icon, in a coloured head.</summary>
    public Pill Counter(Sprite icon, string text = "") => Hugging(Surfaces.Panel(Tones.Navy, 42), icon, text, Letters.Outlined(46), 84);

    /// <summary>A reward or price on cream.</summary>
    public Pill Chip(Sprite icon, string text = "", float size = 51) =>
        Fixed(Surfaces.Plate(Tones.Sand, size * .82f), icon, text, Letters.Value(size, 0x6A4226), 238, size * 1.64f);

    /// <summary>A pill that is as wide as its text.</summary>
    static Pill Hugging(Sprite surface, Sprite? icon, string text, TextStyle style, float height)
    {
        var pill = Fixed(surface, icon, text, style, 100, height);
        pill.Node.Add(new RowLayout { Padding = new(height * (icon is null ? .55f : 1.1f), 0, height * .45f, 0) });
        pill.Node.Add(new SizeFitter { Height = false });
        pill.Node.Add(new LayoutItem { Height = height });
        return pill;
    }

    static Pill Fixed(Sprite surface, Sprite? icon, string text, TextStyle style, float width, float height)
    {
        var picture = icon is null ? null : Picture(icon, height * 1.06f, height * 1.06f).At(Corner.Left, Corner.Center, height * .5f).Free();
        var label = Make("text", new Label(text, style)).Fill(new(height * (icon is null ? .3f : 1.04f), 0, height * .3f, 0));
        var pill = Make("pill", new Pill { Picture = picture, Label = label }, width, height);
        pill.Node.Add(new Image(surface) { TakesTaps = false });
        if (picture is not null)
            pill.With(picture);
        return pill.With(label);
    }
}

/// <summary>The colours of a tag: its plate, the line around it and its letters.</summary>
public sealed record TagLook(Tones Tones, uint Line, uint Text)
{
    public static readonly TagLook Red = new(new(0x8E1C28, 0x6E121E), 0x5A0E16, 0xFFE27A);
    public static readonly TagLook Brown = new(new(0xA85410, 0x7E3A08), 0x5C2804, 0xFFE9A0);
    public static readonly TagLook Green = new(new(0x2FA83C, 0x1B7F2C), 0x0F4A1C, 0xFFFFFF);
    public static readonly TagLook Navy = new(Tones.Navy, Inking.Ink, 0xFFFFFF);
    public static readonly TagLook Purple = new(new(0x5A2C9E, 0x3F1C78), 0x2C1258, 0xFFFFFF);
    public static readonly TagLook Blue = new(new(0x1E5BB4, 0x12408A), 0x0C2E68, 0xFFFFFF);
}
