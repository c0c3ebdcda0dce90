using SkiaSharp;

namespace Events;

/// <summary>Above the last level: why the bar goes on filling, and what one needs a moon ticket for. The shop is where souvenirs are, and its customers have to get there.</summary>
sealed class MoonShop : Component
{
    public const float Height = 600;

    static readonly PersonLook Clerk = new("clerk on the moon")
    {
        Skin = 0x3AD0BC, Head = new(1.1f, .18f), Feminine = true, Eyes = Color.Hex(0x7A3AC8), Mood = Mood.Happy, Extras = [Extra.Antennae, Extra.RoundGlasses], Outfit = Outfit.Tee, Top = 0xF0409A, Accent = 0xFFE24A, Pants = 0x6A3AC8,
    };

    /// <param name="souvenirs">That his photos suffice for.</param>
    public static MoonShop Make(Kit kit, int souvenirs, bool hasTicket)
    {
        const float wide = 1240;
        var shop = Kit.Make("gift shop", new MoonShop(), wide, Height);
        var ground = kit.Surface(Ground).Fill();
        var person = kit.Actor(Clerk, new(0, 0, 0), 168, 1, hasTicket ? "Waving" : "Explain", hasTicket ? Mood.Starry : Mood.Smile);
        var stock = kit.Row(14).Sized(420, 150).At(Corner.BottomLeft, 30, 34);
        for (var i = 0; i < 3; i++)
            stock.With(kit.Icon(Icon.Cards, 128));
        return shop.With(
            ground,
            Kit.Make("clerk", new CloseCompany(new Node("clerk") { person }, 262, .62f, Lighting.Portrait with { Rim = 1.1f })).Sized(460, 450).At(Corner.BottomLeft, 14, 150),
            kit.Surface(Counter).Sized(480, 190).At(Corner.BottomLeft, 4, 10), stock,
            kit.Surface(Awning).Sized(500, 130).At(Corner.TopLeft, -6, 22),
            kit.Value("MOON GIFTS", Letters.Title(92, 0x2A1C78)).Sized(680, 120).At(Corner.TopRight, -40, -26),
            // The whole rule, without a sentence.
            Node.Ui("rule").Sized(690, 170).At(Corner.TopRight, -34, -156).With(
                kit.Surface(Surfaces.Plate(new(0x1A1458, 0x120E40), 36)).Fill(),
                kit.Icon(UfoIcons.Photo, 128).At(Corner.Left, 36, 0), kit.Value("100", Letters.Outlined(72)).Sized(150, 90).At(Corner.Left, 168, 0),
                kit.Icon(Icon.Next, 84).At(Corner.Center, 30, 0), kit.Icon(Icon.Cards, 138).At(Corner.Right, -150, 0), kit.Value("1", Letters.Outlined(72)).Sized(80, 90).At(Corner.Right, -56, 0)),
            kit.Value(hasTicket ? "Gift-wrapped. In a vacuum." : "We deliver to the Moon only.", Letters.Outlined(44, 0x2A1C78)).Sized(690, 64).At(Corner.TopRight, -34, -338),
            (hasTicket ? Ready(kit, souvenirs) : kit.Button(Look.Green, "MOON TICKET", kit.Value("$4.99", Letters.Outlined(60))).Node).Sized(600, 170).At(Corner.BottomRight, -78, 24));
    }

    /// <summary>The page's own button takes them.</summary>
    static Node Ready(Kit kit, int souvenirs) =>
        Node.Ui("ready").With(kit.Surface(Surfaces.Plate(new(0x3AC85A, 0x1F9A44), 40)).Fill(), kit.Icon(Icon.Cards, 190).At(Corner.Left, 24, 8),
            kit.Value($"{souvenirs} FOR YOU", Letters.Outlined(72, 0x14602A)).Sized(350, 100).At(Corner.Right, -28, 0));

    static Sprite Awning { get; } = new("moon awning", new(500, 130, canvas =>
    {
        for (var i = 0; i < 6; i++)
            canvas.Part(Shape.Path($"M{10 + i * 80} 6 H{90 + i * 80} V90 Q{50 + i * 80} 150 {10 + i * 80} 90 Z"), i % 2 == 0 ? 0xFF5AB0u : 0xFFFFFF, i % 2 == 0 ? 0xE0308Au : 0xE8DCF8, outline: 5, bevel: 3);
    }) { Bleed = new(12) });

    static Sprite Ground { get; } = new("moon by night", new(1240, Height, canvas =>
    {
        using var frame = Shape.Box(0, 0, 1240, Height, 56);
        canvas.Outline(frame, 8, 0x1A1050);
        canvas.Save();
        canvas.ClipPath(frame, SKClipOperation.Intersect, true);
        canvas.Fill(frame, 0x2A1C86, 0x6A4AD0);
        var chance = new Random(3);
        for (var i = 0; i < 60; i++)
            canvas.Fill(Shape.Circle(chance.Next(1240), chance.Next(360), 1.5f + chance.NextSingle() * 3), 0xFFFFFF, .8f);
        canvas.Fill(Shape.Oval(620, 700, 1000, 300), 0xE4E0F4, 0xA8A2C8);
        foreach (var (x, y, size) in new[] { (560, 470, 46f), (1160, 500, 60f), (860, 560, 30f), (520, 570, 26f) })
        {
            canvas.Fill(Shape.Oval(x, y, size, size * .4f), 0x8A84AE, .7f);
            canvas.Fill(Shape.Oval(x, y + 5, size * .86f, size * .3f), 0xC4BEDC);
        }
        canvas.Restore();
    }) { Bleed = new(12) });

    static Sprite Counter { get; } = new("moon counter", new(480, 190, canvas =>
    {
        canvas.Part(Shape.Box(12, 26, 456, 158, 22), 0xF0409A, 0xB01E78, outline: 7, bevel: 5);
        canvas.Part(Shape.Box(4, 4, 472, 40, 18), 0xFFF3DC, 0xE8C88A, outline: 7, bevel: 4);
    }) { Bleed = new(12) });
}
