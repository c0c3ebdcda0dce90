using SkiaSharp;
using static Art.Shape;

namespace Game;

/// <summary>The flags of the countries that players come from.</summary>
public static class Flags
{
    const float Width = 54, Height = 38;

    static readonly SpriteShelf Shelf = new();

    /// <summary>Flags of equal stripes. A bar in front means that they stand upright.</summary>
    static readonly Dictionary<string, string> Striped = new()
    {
        ["FR"] = "|2A4FB0 FFFFFF E03A3E", ["IT"] = "|1F9A4E FFFFFF D8343E", ["IE"] = "|1F9A5E FFFFFF FF9A3E", ["BE"] = "|2B2E38 FFD23E E03A3E",
        ["RO"] = "|2A4FB0 FFD23E D8343E", ["MX"] = "|127A4A FFFFFF D8343E", ["PE"] = "|D8343E FFFFFF D8343E", ["NG"] = "|1F8A4E FFFFFF 1F8A4E",
        ["DE"] = "2B2E38 E03A3E FFC62E", ["NL"] = "D8343E FFFFFF 2A4FB0", ["LU"] = "E8505A FFFFFF 5AB8F0", ["AT"] = "D8343E FFFFFF D8343E",
        ["HU"] = "D8343E FFFFFF 2F8A4E", ["BG"] = "FFFFFF 1F9A6E D8343E", ["LT"] = "FFC62E 1F8A4E D0343E", ["EE"] = "3A86D8 2B2E38 FFFFFF",
        ["RU"] = "FFFFFF 2A4FB0 D8343E", ["PL"] = "FFFFFF E0344E", ["UA"] = "3A80E0 FFDC3E", ["ID"] = "E0343E FFFFFF", ["MC"] = "E0343E FFFFFF",
        ["ES"] = "D0303A FFC62E FFC62E D0303A", ["CO"] = "FFD23E FFD23E 2A4FB0 D8343E", ["AR"] = "7FC0F0 FFFFFF 7FC0F0", ["IN"] = "FF9A3E FFFFFF 1F8A3E",
        ["CZ"] = "FFFFFF E0343E", ["PT"] = "|1F8A3E 1F8A3E E0343E E0343E E0343E",
    };

    /// <summary>Flags with a cross that lies on its side: the colours of the cloth, the cross, and the line within it.</summary>
    static readonly Dictionary<string, (uint Cloth, uint Cross, uint Inner)> Nordic = new()
    {
        ["SE"] = (0x2A6AC0, 0xFFD23E, 0xFFD23E), ["DK"] = (0xD8303E, 0xFFFFFF, 0xFFFFFF), ["FI"] = (0xFFFFFF, 0x2A5AB8, 0x2A5AB8),
        ["NO"] = (0xD8303E, 0xFFFFFF, 0x24408E), ["IS"] = (0x24509E, 0xFFFFFF, 0xD8303E),
    };

    /// <param name="country">Its two letters. They stand on the cloth if its flag isn't drawn here.</param>
    public static Sprite Of(string country) => Shelf.Get(country.ToUpperInvariant(), () => new(Width, Height, canvas =>
    {
        using var cloth = Box(0, 0, Width, Height, 6);
        canvas.Outline(cloth, 3.2f);
        canvas.Save();
        canvas.ClipPath(cloth, SKClipOperation.Intersect, true);
        Sew(canvas, country.ToUpperInvariant());
        canvas.Restore();
    }) { Bleed = new(6) });

    static void Sew(SKCanvas canvas, string code)
    {
        if (Striped.TryGetValue(code, out var stripes))
            Stripes(canvas, stripes);
        else if (Nordic.TryGetValue(code, out var north))
        {
            Plain(canvas, north.Cloth);
            canvas.Line(Path("M19 0 V38 M0 19 H54"), 9, north.Cross);
            canvas.Line(Path("M19 0 V38 M0 19 H54"), 4, north.Inner);
        }
        switch (code)
        {
            case "US":
                Stripes(canvas, "E03A3E FFFFFF E03A3E FFFFFF E03A3E FFFFFF E03A3E");
                canvas.Fill(Box(0, 0, 26, 21.7f), 0x2A4FB0);
                for (var i = 0; i < 6; i++)
                    canvas.Fill(Circle(5 + i % 3 * 8, 6 + i / 3 * 10, 2), 0xFFFFFF);
                break;
            case "CA":
                Stripes(canvas, "|E03A3E FFFFFF FFFFFF E03A3E");
                canvas.Fill(Path("M27 7 L30 13 L34 11 L33 18 L38 17 L36 22 L30 25 H28 V31 H26 V25 H24 L18 22 L16 17 L21 18 L20 11 L24 13 Z"), 0xE03A3E);
                break;
            case "GB" or "AU" or "NZ":
                Plain(canvas, 0x24408E);
                canvas.Placed(0, 0, code == "GB" ? 1 : .5f, () => Jack(canvas));
                if (code != "GB")
                    foreach (var (x, y) in new[] { (13f, 29f), (40f, 8f), (34f, 17f), (47f, 16f), (40f, 30f) })
                        canvas.Fill(Star(x, y, 4, 1.8f), code == "AU" ? 0xFFFFFFu : 0xE8404A);
                break;
            case "BR":
                Plain(canvas, 0x1F9A4E);
                canvas.Fill(Path("M27 4 L49 19 L27 34 L5 19 Z"), 0xFFD23E);
                canvas.Fill(Circle(27, 19, 8), 0x2A4FB0);
                break;
            case "TR":
                Plain(canvas, 0xE0303A);
                canvas.Fill(Circle(21, 19, 10), 0xFFFFFF);
                canvas.Fill(Circle(24, 19, 8), 0xE0303A);
                canvas.Fill(Star(34, 19, 5, 2), 0xFFFFFF);
                break;
            case "JP":
                Plain(canvas, 0xFFFFFF);
                canvas.Fill(Circle(27, 19, 10.5f), 0xD8343E);
                break;
            case "KR":
                Plain(canvas, 0xFFFFFF);
                canvas.Fill(Circle(27, 19, 9), 0x2A4FB0);
                canvas.Fill(Path("M18 19 A9 9 0 0 1 36 19 A4.5 4.5 0 0 1 27 19 A4.5 4.5 0 0 0 18 19 Z"), 0xE03A3E);
                canvas.Line(Path("M8 11 L13 5 M41 33 L46 27 M8 27 L13 33 M41 5 L46 11"), 3.4f, 0x2B2E38);
                break;
            case "CN" or "VN":
                Plain(canvas, 0xE0303A);
                canvas.Fill(code == "CN" ? Star(13, 13, 8, 3.2f) : Star(27, 20, 11, 4.4f), 0xFFD23E);
                break;
            case "CH":
                Plain(canvas, 0xE0303A);
                canvas.Line(Path("M27 9 V29 M17 19 H37"), 7, 0xFFFFFF);
                break;
            case "MX":
                canvas.Fill(Circle(27, 19, 5), 0x9A6A2A);
                break;
            case "IN":
                canvas.Line(Circle(27, 19, 4.5f), 1.6f, 0x2A4FB0);
                break;
            case "CZ":
                canvas.Fill(Path("M0 0 L25 19 L0 38 Z"), 0x2A4FB0);
                break;
            case "PT":
                canvas.Fill(Circle(21.6f, 19, 6), 0xFFD23E);
                break;
            case "AR":
                canvas.Fill(Circle(27, 19, 4.5f), 0xFFC62E);
                break;
            case var other when !Striped.ContainsKey(other) && !Nordic.ContainsKey(other):
                Plain(canvas, 0xE8EEFA);
                canvas.Fill(Letters(other.Length == 2 ? other : "?", 27, 28, 24), 0x46568A);
                break;
        }
    }

    static void Jack(SKCanvas canvas)
    {
        canvas.Line(Path("M0 0 L54 38 M54 0 L0 38"), 7, 0xFFFFFF);
        canvas.Line(Path("M0 0 L54 38 M54 0 L0 38"), 2.6f, 0xD8343E);
        canvas.Line(Path("M27 0 V38 M0 19 H54"), 12, 0xFFFFFF);
        canvas.Line(Path("M27 0 V38 M0 19 H54"), 7, 0xD8343E);
    }

    static void Plain(SKCanvas canvas, uint color) => canvas.Fill(Box(0, 0, Width, Height), color);

    static void Stripes(SKCanvas canvas, string pattern)
    {
        var colors = pattern.TrimStart('|').Split(' ');
        var (across, down) = pattern[0] == '|' ? (Width / colors.Length, 0f) : (0, Height / colors.Length);
        foreach (var (i, color) in colors.Index())
            canvas.Fill(Box(i * across, i * down, across > 0 ? across + 1 : Width, down > 0 ? down + 1 : Height), Convert.ToUInt32(color, 16));
    }
}
