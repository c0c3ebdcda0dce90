using SkiaSharp;
using static Engine.Finish;

namespace Offers;

/// <summary>The tent where Madame Bella sees things coming, for the next three days at least.</summary>
static class BellasTent
{
    public static DayLamps Crystals { get; } =
        new(lies => TrafficLight.Box("crystal balls", Paint(0x8A3CC8), Paint(0xFFC62E), Satin(0x2C0F50), hasHoods: false, lies), Crystal(true), Crystal(false), 0xE8A8FF);

    /// <summary>A way in between curtains, with a wall of cloth beside it.</summary>
    public static Scenery Inside { get; } = PosterParts.Panorama("bella's tent", canvas =>
    {
        canvas.Sky((0x2A1058, 0), (0x6A1E8A, .45f), (0xB8348A, .8f), (0x5A1A6A, 1));
        canvas.Lamp(660, 1000, 980, 0xFFB85A, .75f);
        for (var x = Washes.West; x < Washes.East; x += 220)
            if (x is < -160 or > 1420)
                canvas.Fill(Shape.Path($"M{x} -500 H{x + 130} Q{x + 90} 900 {x + 150} 2850 H{x + 20} Q{x - 20} 900 {x} -500 Z"), 0x1E0A48, .3f);
        // The curtain hangs in folds, and is drawn aside.
        for (var fold = 0; fold < 6; fold++)
            foreach (var side in new[] { -1, 1 })
            {
                var (outer, inner) = (660 + side * (760 - fold * 62), 660 + side * (700 - fold * 62));
                canvas.Fill(Shape.Path($"M{outer} -500 H{inner} Q{660 + side * (430 - fold * 44)} 700 {inner + side * 60} 2000 V2850 H{outer + side * 60} "
                    + $"Q{660 + side * (500 - fold * 44)} 700 {outer} -500 Z"),
                    fold % 2 == 0 ? 0xC8307Au : 0x8A1E6Au, .92f);
            }
        foreach (var (x, y, size) in new[]
        {
            (330f, 300f, 20f), (980, 360, 26), (250, 800, 16), (1080, 900, 18), (340, 1270, 22), (1000, 1330, 16), (420, 620, 12), (920, 680, 12),
            (-330, 520, 20), (-480, 1180, 16), (1640, 420, 22), (1830, 1500, 18), (2270, 330, 16), (2710, 560, 26), (2900, 1240, 18), (2420, 1640, 12), (3090, 380, 14),
        })
            canvas.Fill(Star(x, y, size), 0xFFE27A);
        // Her table.
        canvas.Fill(Shape.Path($"M{Washes.West} 2240 Q660 1580 {Washes.East} 2240 V2850 H{Washes.West} Z"), 0x3C1470, 0x220A48);
        canvas.Fill(Shape.Path($"M{Washes.West} 2240 Q660 1580 {Washes.East} 2240 V2280 Q660 1620 {Washes.West} 2280 Z"), 0xFFC62E);
        for (var i = -9; i <= 9; i++)
            canvas.Fill(Star(660 + i * 250, 2080 + i * i * 2.6f + i * i % 2 * 130, 30), 0xFFC62E, .34f);
    }) with { HasGround = true };

    /// <summary>Madame Bella behind her table, waiting for the player.</summary>
    public static Node Bella(Kit kit)
    {
        var bella = kit.Person(ManagersConfig.GetCardConfig("manager_epic_entertainment")!.Look, "HandsUp");
        bella.Transform.LocalScale = new(.64f);
        var seat = Node.Ui("bella").Sized(400, 400).With(bella.At(Corner.Bottom, 0, 66), Picture(Booth, 360, 200).At(Corner.Bottom, 0, -76));
        return seat.At(Corner.Bottom, -260, -72).Lies(seat => seat.At(Corner.Bottom));
    }

    /// <summary>Three tarot cards, each showing the legend of the offer.</summary>
    public static Node Cards(Kit kit, Reward? legend)
    {
        var (cards, face) = (Node.Ui("cards"), legend is null ? RetentionIcons.Walker : RewardLooks.Of(legend).Icon);
        for (var side = -1; side <= 1; side++)
        {
            var card = Picture(Card, 236, 330).With(kit.Icon(face, 200).At(Corner.Center, 0, -8)).At(Corner.Bottom, 264 * side, side == 0 ? 396 : 378);
            card.Transform.LocalRotation = Rotations.Euler(0, 0, -7 * side);
            cards.Add(card);
        }
        return cards;
    }

    static readonly Sprite Card = new("tarot card", new(236, 330, canvas =>
    {
        using var card = Shape.Box(6, 6, 224, 318, 26);
        canvas.Shadow(card, 10, 12, .5f);
        canvas.Outline(card, 6);
        canvas.Fill(card, 0x6A3CC8, 0x2C1068);
        canvas.Save();
        canvas.ClipPath(card, SKClipOperation.Intersect, true);
        for (var i = 0; i < 16; i++)
            canvas.Turned(i * 22.5f, 118, 165, () => canvas.Fill(Shape.Path("M118 165 L96 -60 H140 Z"), 0xFFC62E, .34f));
        canvas.Restore();
        canvas.Line(Shape.Box(18, 18, 200, 294, 18), 6, 0xFFC62E);
    }) { Bleed = new(30) });

    /// <summary>Madame Bella's table hides where she ends. Nobody has ever seen her stand up.</summary>
    static readonly Sprite Booth = new("bella's table", new(360, 200, canvas =>
    {
        using var cloth = Shape.Path("M36 14 H324 L352 176 q-16 22 -32 0 t-32 0 t-32 0 t-32 0 t-32 0 t-32 0 t-32 0 t-32 0 t-32 0 t-16 0 Z", 6);
        canvas.Shadow(cloth, 12, 14, .6f);
        canvas.Outline(cloth, 7);
        canvas.Fill(cloth, 0xA04AE0, 0x5A1E9A);
        canvas.Fill(Shape.Box(22, 4, 316, 30, 15), 0xFFE27A, 0xF0A02A);
        foreach (var (x, y, size) in new[] { (180f, 108f, 44f), (92, 90, 20), (268, 90, 20) })
            canvas.Fill(Star(x, y, size), 0xFFE27A);
    }) { Bleed = new(30) });

    static SKPath Star(float x, float y, float size) => Shape.Path(
        $"M{x} {y - size} L{x + size * .28f} {y - size * .28f} L{x + size} {y} L{x + size * .28f} {y + size * .28f} L{x} {y + size} "
            + $"L{x - size * .28f} {y + size * .28f} L{x - size} {y} L{x - size * .28f} {y - size * .28f} Z");

    /// <summary>A crystal ball for a lamp. It is dark until its day has come.</summary>
    static Sprite Crystal(bool isLit) => new($"crystal {isLit}", new(396, 396, canvas =>
    {
        using var ball = Shape.Circle(198, 198, 194);
        canvas.Fill(ball, isLit ? 0xE8B4FFu : 0x6A3C9Au, isLit ? 0x8A3CE0u : 0x341466u);
        canvas.Save();
        canvas.ClipPath(ball, SKClipOperation.Intersect, true);
        canvas.Lamp(198, 230, 210, isLit ? 0xFFF0C8u : 0xA870E0u, isLit ? .95f : .4f);
        foreach (var (path, alpha) in new[] { ("M10 270 Q110 200 210 270 T410 250 V400 H0 Z", .26f), ("M-10 320 Q90 250 190 320 T410 300 V400 H0 Z", .3f) })
            canvas.Fill(Shape.Path(path), 0xFFFFFF, alpha);
        canvas.Fill(Shape.Path("M44 150 A165 165 0 0 1 200 36 A190 190 0 0 0 66 190 Z", 10), 0xFFFFFF, isLit ? .8f : .4f);
        canvas.Restore();
    }) { Detail = 2 });
}
