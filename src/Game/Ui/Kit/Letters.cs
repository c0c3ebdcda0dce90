namespace Game;

/// <summary>The text styles of the game.</summary>
public static class Letters
{
    /// <summary>Long translations shrink to this share of their size before they would be cut.</summary>
    public const float SmallestShare = .35f;

    public const uint Brown = 0x4A2E1E, LightBrown = 0x7A4A26, Sand = 0x9A6B3C, Green = 0x2A9A38, Red = 0xD8343E;

    /// <summary>For sentences on a dark ground.</summary>
    public const uint Pale = 0xC4D2F2;

    /// <summary>For a price on a button that the player can't pay.</summary>
    public const uint TooDear = 0xFF9C8C;

    /// <summary>The colours of outlines.</summary>
    public const uint Bronze = 0x9A4E06, Night = 0x2A1860;

    /// <summary>White with a dark edge: for buttons, panels and anything on a lively ground.</summary>
    public static TextStyle Outlined(float size, uint outline = Inking.Ink) => new()
    {
        Size = size, SmallestSize = size * SmallestShare, Outline = new(Color.Hex(outline)),
    };

    /// <summary>Outlined letters that turn to cream at the bottom, for the title of a screen.</summary>
    public static TextStyle Title(float size, uint outline) => Outlined(size, outline) with { LowerColor = Color.Hex(0xFFF0D0) };

    /// <summary>On stars, seals and coins.</summary>
    public static TextStyle OnGold(float size) => Outlined(size, Bronze);

    /// <summary>On the glowing ground of rewards.</summary>
    public static TextStyle OnStage(float size) => Outlined(size, Night);

    /// <summary>Heavy, for numbers and names on cream.</summary>
    public static TextStyle Value(float size, uint color = Brown) => new()
    {
        Size = size, SmallestSize = size * SmallestShare, Color = Color.Hex(color),
    };

    /// <summary>Lighter, for what explains the values.</summary>
    public static TextStyle Caption(float size = 35, uint color = Sand) => Value(size, color) with { Font = Font.Bold };

    /// <summary>Whole sentences.</summary>
    public static TextStyle Paragraph(float size = 44, uint color = Brown) => Caption(size, color) with { Wrap = true, LineHeight = 1.1f };

    /// <summary>Colours a part of a text: green when a condition is met, red when it isn't.</summary>
    public static string Verdict(string text, bool isGood) => $"<color=#{(isGood ? Green : Red):X6}>{text}</color>";
}
