using System.Numerics;
using SkiaSharp;

namespace Offers;

/// <summary>A toy store in pink: small things on hooks, and a shelf of what nobody asks for.</summary>
static class ToyStore
{
    const float ShelfWidth = 1240, BoxWidth = 372, BoxHeight = 560, Step = 416;

    static readonly string[] Toys =
    [
        // A car, a duck, a rocket and a yo-yo.
        "M-70 20 V-6 Q-66 -20 -46 -22 L-26 -52 H24 L46 -22 Q70 -20 72 -2 V20 Z M-44 20 a18 18 0 1 0 .1 0 Z M44 20 a18 18 0 1 0 .1 0 Z",
        "M-66 -8 Q-40 12 -14 -4 Q-20 -58 22 -58 Q48 -56 48 -34 L72 -26 L48 -16 Q62 34 10 38 H-20 Q-62 34 -66 -8 Z",
        "M0 -72 Q36 -38 26 20 L50 44 H-50 L-26 20 Q-36 -38 0 -72 Z M-14 52 H14 L0 76 Z",
        "M0 -30 a44 44 0 1 0 .1 0 Z M-4 -76 h8 v50 h-8 Z",
    ];

    public static Scenery Wall { get; } = PosterParts.Panorama("toy store", canvas =>
    {
        canvas.Sky((0xF0468A, 0), (0xC82C8A, .5f), (0x6A1A78, 1));
        for (var x = Washes.West + 30; x < Washes.East; x += 60)
            for (var y = 30f - 480; y < 2800; y += 60)
                canvas.Fill(Shape.Circle(x, y, 7), 0x7A1250, .4f);
        for (var row = -1; row < 7; row++)
            for (var column = -8; column < 17; column++)
                Hang(canvas, 150 + column * 340 + row % 2 * 170, 60 + row * 420, Toys[(column + 2 * row + 10) % Toys.Length]);
        canvas.Lamp(660, 900, 1100, 0xFFD27A, .8f);
    });

    static readonly Sprite Boxes = new("leftovers", new(ShelfWidth, 700, canvas =>
    {
        foreach (var x in Lefts)
        {
            using var box = Shape.Box(x, 20, BoxWidth, BoxHeight, 24);
            canvas.Shadow(box, 10, 16, .5f);
            canvas.Outline(box, 7);
            canvas.Fill(box, 0xA04AC8, 0x5A2090);
            canvas.Fill(Window(x), 0xF0C8E8, 0xB070C8);
        }
        using var board = Shape.Box(0, 20 + BoxHeight, ShelfWidth, 58, 14);
        canvas.Shadow(board, 22, 18, .5f);
        canvas.Outline(board, 7);
        canvas.Fill(board, 0xFFE0B0, 0xE09858, 4);
    }) { Bleed = new(40) });

    /// <summary>Nobody has dusted them, either.</summary>
    static readonly Sprite Cobwebs = new("cobwebs", new(ShelfWidth, 700, canvas =>
    {
        foreach (var x in Lefts)
        {
            using var window = Window(x);
            canvas.Save();
            canvas.ClipPath(window, SKClipOperation.Intersect, true);
            canvas.Fill(window, 0x3A0A4A, .3f);
            canvas.Fill(Shape.Path($"M{x + 190} 0 H{x + 250} L{x + 90} 600 H{x + 30} Z"), 0xFFFFFF, .2f);
            var corner = new Vector2(x + BoxWidth - 28, 92);
            for (var thread = 0; thread <= 4; thread++)
                canvas.Line(Shape.Path($"M{corner.X} {corner.Y} L{On(thread, 190)}"), 3, 0xFFFFFF);
            foreach (var radius in new[] { 60, 110, 160 })
                canvas.Line(Shape.Path($"M{On(0, radius)} " + string.Concat(Enumerable.Range(0, 4).Select(i => $"Q{On(i + .5f, radius * .8f)} {On(i + 1, radius)} "))), 3, 0xFFFFFF);
            canvas.Restore();
            canvas.Line(window, 14, Inking.Ink);
            canvas.Line(window, 6, 0xFFFFFF);

            string On(float thread, float radius)
            {
                var (sin, cos) = MathF.SinCos(thread * MathF.PI / 8);
                return $"{corner.X - cos * radius} {corner.Y + sin * radius}";
            }
        }
    }) { Bleed = new(10) });

    static IEnumerable<float> Lefts => [18, 18 + Step, 18 + 2 * Step];

    /// <summary>Three of a kind, and all three are still there.</summary>
    public static Node Leftovers(Kit kit)
    {
        const float metre = 216;
        var trio = new Node("trio");
        var view = kit.Stage(trio, ShelfWidth, 700, new(0, .79f, 0), ShelfWidth / metre, 2, 0, 8, ToyBox.Showcase);
        for (var i = -1; i <= 1; i++)
        {
            var victor = People.MakeCloseUp(Cast.Crane);
            victor.Transform.SetPose(new(i * Step / metre, 0, 0), Rotations.Yaw(176));
            victor.Require<FaceEmotionController>().SetEmotionImmediate(Cast.Crane.Mood.Id);
            trio.Add(victor);
            view.Posing(victor, "Pose");
        }
        return Node.Ui("leftovers").Sized(ShelfWidth, 700).With(Picture(Boxes, ShelfWidth, 700), view, Picture(Cobwebs, ShelfWidth, 700));
    }

    static SKPath Window(float x) => Shape.Box(x + 28, 92, BoxWidth - 56, BoxHeight - 120, 20);

    static void Hang(SKCanvas canvas, float x, float y, string toy)
    {
        canvas.Fill(Shape.Box(x - 104, y, 208, 290, 22), 0x7A1268, .34f);
        canvas.Fill(Shape.Box(x - 82, y + 76, 164, 190, 40), 0xFF9AD0, .16f);
        canvas.Fill(Shape.Box(x - 30, y + 20, 60, 18, 9), 0xFF9AD0, .3f);
        canvas.Save();
        canvas.Translate(x, y + 172);
        canvas.Fill(Shape.Path(toy), 0x6A0E5A, .42f);
        canvas.Restore();
    }
}
