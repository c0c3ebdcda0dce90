using System.Numerics;
using SkiaSharp;
using static Engine.Finish;

namespace Game;

/// <summary>What only <see cref="DoComeIn"/> has.</summary>
static class DoComeInSights
{
    static readonly Finish Yellow = 0xFFD23F, White = 0xFFFFFF;

    public static Prop Lollipop(int kind) => new("round tree", mesh => mesh.Cylinder(default, .17f, 1.8f, 0x9A6B4A, .13f, 7)
        .Ball(new(0, 2.7f, 0), new(1.2f), kind == 0 ? 0x7CBC4C : 0x94CC58, 2));

    static readonly Sign Welcome = SignPainter.Paint(8.4f, 6.6f, canvas =>
    {
        canvas.Clear(SignPainter.Ink(Color.Hex(0xA05A34)));
        using var paint = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 20,
            Color = SignPainter.Ink(Color.Hex(0xFFD23F)) };
        canvas.DrawRect(36, 36, 768, 588, paint);
        var letters = new SignColors(default, default, Color.Hex(0xFFE89A), Color.Hex(0x5A2E16));
        SignPainter.Text(canvas, "DO COME IN", 420, 210, 670, 230, letters);
        SignPainter.Text(canvas, "WIPE YOUR TIRES", 420, 440, 650, 150, letters with { Letters = Color.White });
    }, fillsScreen: true);

    public static readonly Prop Doormat = new("doormat", mesh =>
    {
        mesh.Picture(Side.Lying(new(0, GroundMarks.OnRoad + .01f, 0), 7.4f, 6.2f), Welcome.UpperLeft, Welcome.LowerRight, White);
        for (var i = 0; i < 30; i++)
            foreach (var end in new[] { -1, 1 })
                mesh.Flat(Side.Lying(new(i * .246f - 3.57f, GroundMarks.OnRoad + .01f, end * 3.3f), .13f, .45f), 0xE8B878);
    });

    public static readonly Prop Torches = new("torch", mesh =>
    {
        mesh.Tube([default, new(0, 2.6f, 0)], .12f, 0x8A5F3E, .16f, 6);
        mesh.Lathe(new(0, 2.5f, 0), [(.25f, 0), (.36f, .35f), (.2f, .8f), (0, 1.3f)], [Neon(0xFF5A1E), Neon(0xFF9A1E), Neon(0xFFD23F)], 7);
    });

    /// <summary>Metres up to where the eyes of a cottage come out of its roof.</summary>
    const float Brow = 2.6f;

    static readonly Prop Eyes = new("eyes", mesh =>
    {
        foreach (var (x, y, z, size, pitch) in new (float, float, float, float, float)[] { (-1.05f, 2.9f, 2.25f, .66f, 32f),
            (1.05f, 2.9f, 2.25f, .66f, 32), (0, 4.05f, 1.5f, .54f, 52) })
            using (mesh.At(x, y - Brow, z, turn: x * -14, pitch: pitch))
                mesh.Ball(default, new(size, size, .26f), White, 1).Ball(new(0, .04f, .2f), new(size * .48f, size * .5f, .14f), 0x2E3244, 1);
    });

    /// <summary>A house whose windows are eyes. They look at you, and mean it well.</summary>
    public static Prop Cottage(int number) => new("cottage", mesh =>
    {
        Finish dome = new[] { 0xFFD23F, 0xFFC02E, 0xFFDC5A }[number % 3];
        mesh.Lathe(default, [(2.75f, 0), (2.8f, 1.3f)], [0xFFF8E4], 22, Caps.None)
            .Lathe(new(0, 1.25f, 0), [(3.05f, 0), (3.1f, .25f), (2.95f, 1), (2.5f, 2), (1.75f, 2.8f), (.8f, 3.3f), (.05f, 3.42f)], [dome], 22,
                smoothing: 80);
        using (mesh.At(z: 2.8f))
            mesh.Panel(Side.Upright(new(0, 0, 0), 1.5f, 1.3f), 0xFFFFFF, .5f).Panel(Side.Upright(new(0, 0, .03f), 1.25f, 1.2f), 0xE8503C, .45f)
                .Flat(Side.Lying(new(0, .03f, .8f), 1.8f, .9f), 0xA8683C);
        mesh.Cylinder(new(1.4f, 3.3f, -1), .3f, 1.3f, 0xFFF8E4, sides: 9);
    })
    {
        Life = () => [Eyes.Standing().At(0, Brow).Arriving(Debut.PopsOut)],
    };

    /// <summary>The hall where the Friends meet. It is all mouth.</summary>
    public static readonly Prop Hall = new("friends' hall", mesh =>
    {
        mesh.Loft([Ring.Circle(.0f, 6.2f, 32, .9f), Ring.Circle(.1f, 6, 32, .9f)], [0xFFF4D0], Caps.Top);
        mesh.Ball(new(0, 3.1f, -1.2f), new(4.7f, 4.6f, 3.9f), Yellow, 3);
        foreach (var (x, y, z, size) in new[] { (-1.75f, 4.3f, 2.1f, 1.05f), (1.75f, 4.3f, 2.1f, 1.05f), (0, 6.3f, 1.15f, .85f) })
            using (mesh.At(x, y, z, pitch: y > 5 ? 40 : 14))
                mesh.Ball(default, new(size, size, .4f), White, 2).Ball(new(0, .05f, .3f), new(size * .5f, size * .52f, .22f), 0x2E3244, 1)
                    .Ball(new(-.2f, .3f, .48f), new(.16f), White, 0);
        // The door is a smile, always open, and the carpet is its tongue.
        Vector2[] grin = [new(-3, 2.55f), new(3, 2.55f), .. Enumerable.Range(0, 11)
            .Select(i => new Vector2(MathF.Cos(i * MathF.PI / 10) * 3, 2.3f - MathF.Sin(i * MathF.PI / 10) * 2.5f))];
        using (mesh.At(0, .1f, 1.6f, pitch: 13))
        {
            mesh.Extrude([.. grin.Select(point => new Vector2(point.X * 1.12f, (point.Y - 1.2f) * 1.16f + 1.2f))], -.6f, 1.55f, 0xF0B020, .2f);
            mesh.Extrude(grin, 1.2f, 1.62f, 0x8A1E2E, .05f).Extrude([new(-2.5f, 2.45f), new(2.5f, 2.45f), new(2.2f, 1.85f), new(-2.2f, 1.85f)], 1.5f,
                1.72f, White, .06f);
            mesh.Flat(Side.Upright(new(0, .1f, 1.64f), 2.2f, 1.3f), Lamp(0xFFA83C));
        }
        mesh.Panel(Side.Lying(new(0, .16f, 4.7f), 3, 3.4f), 0xF0506E, 1.2f);
        for (var i = 0; i < 4; i++)
            mesh.Person(Friends.Member(i), i % 2 == 0 ? Move.Wave : Move.HandsUp, (i - 1.5f) * 2.5f + (i < 2 ? -1.1f : 1.1f),
                4.5f + (i is 0 or 3 ? -.4f : .5f), 180);
        foreach (var side in new[] { -1, 1 })
            Torches.AddTo(mesh, side * 5.6f, 2.6f);
    });
}
