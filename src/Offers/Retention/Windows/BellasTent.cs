using SkiaSharp;
using static Engine.Finish;

namespace Offers;

/// <summary>Where Madame Bella sees things coming, for the next three days at least.</summary>
static class BellasTent
{
    public static DayLamps Crystals { get; } =
        new(() => TrafficLight.Box("crystal balls", Paint(0x8A3CC8), Paint(0xFFC62E), Satin(0x2C0F50), hasHoods: false), Crystal(true), Crystal(false), 0xE8A8FF);

    /// <summary>One way in, and a wall of cloth beside it.</summary>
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
                canvas.Fill(Shape.Path($"M{outer} -500 H{inner} Q{660 + side * (430 - fold * 44)} 700 {inner + side * 60} 2000 V2850 H{outer + side * 60} Q{660 + side * (500 - fold * 44)} 700 {outer} -500 Z"),
                    fold % 2 == 0 ? 0xC8307Au : 0x8A1E6Au, .92f);
            }
        foreach (var (x, y, size) in new[]
        {
            (330f, 300f, 20f), (980, 360, 26), (250, 800, 16), (1080, 900, 18), (340, 1270, 22), (1000, 1330, 16), (420, 620, 12), (920, 680, 12),
            (-330, 520, 20), (-480, 1180, 16), (1640, 420, 22), (1830, 1500, 18), (2270, 330, 16), (2710, 560, 26), (2900, 1240, 18), (2420, 1640, 12), (3090, 380, 14),
        })
            canvas.Fill(Shape.Path($"M{x} {y - size} L{x + size * .28f} {y - size * .28f} L{x + size} {y} L{x + size * .28f} {y + size * .28f} L{x} {y + size} L{x - size * .28f} {y + size * .28f} L{x - size} {y} L{x - size * .28f} {y - size * .28f} Z"), 0xFFE27A);
        // Her table.
        canvas.Fill(Shape.Path($"M{Washes.West} 2240 Q660 1580 {Washes.East} 2240 V2850 H{Washes.West} Z"), 0x3C1470, 0x220A48);
        canvas.Fill(Shape.Path($"M{Washes.West} 2240 Q660 1580 {Washes.East} 2240 V2280 Q660 1620 {Washes.West} 2280 Z"), 0xFFC62E);
    });

    /// <summary>She has been expecting you.</summary>
    public static Node Bella(Kit kit)
    {
        var bella = kit.Person(ManagersConfig.GetCardConfig("manager_epic_entertainment")!.Look, "HandsUp");
        bella.Transform.LocalScale = new(.64f);
        return bella.At(Corner.Bottom, -260, -10);
    }

    /// <summary>What is to come is still in a mist.</summary>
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
