using SkiaSharp;
using static Engine.Finish;

namespace Offers;

/// <summary>The store behind its shelves: boards in lamplight, a counter, and what stands on it.</summary>
static class StoreArt
{
    public static readonly Trinket Bell = new("bell", mesh => mesh
        .Lathe(default, [(1.1f, 0), (1.14f, .12f), (1, .2f)], [Satin(0x5A2A1E)], 32, cap: 0x5A2A1E)
        .Lathe(new(0, .2f, 0), [(.9f, 0), (.88f, .2f), (.7f, .5f), (.36f, .7f), (.1f, .76f)], [Paint(0xF5AC2A)], 36)
        .Cylinder(new(0, .94f, 0), .1f, .2f, Paint(0xFFE27A), sides: 14), 12) { Stands = true };

    public static readonly Trinket Register = new("register", (mesh, decals) =>
    {
        Finish teal = Satin(0x1E9C94), gold = Paint(0xF5AC2A), keys = Satin(0xFFF6E0), red = Satin(0xE0313E);
        mesh.Box(default, new(2.7f, .55f, 2), Satin(0x14706A), .1f).Box(new(0, .1f, 1.02f), new(2.3f, .34f, .06f), teal, .03f)
            .Box(new(0, .22f, 1.08f), new(.5f, .12f, .1f), gold, .04f);
        using (mesh.At(0, .5f, -.25f))
            mesh.Box(default, new(2.5f, 1.25f, 1.5f), teal, .16f, new(.94f, .6f));
        for (var row = 0; row < 4; row++)
            for (var key = 0; key < 5; key++)
                mesh.Ball(new((key - 2) * .42f, .78f + row * .24f, .56f - row * .085f), new(.14f, .1f, .09f), key == 4 ? red : keys, 2);
        mesh.Box(new(0, 1.68f, -.4f), new(1.9f, .72f, .5f), gold, .1f).Box(new(0, 1.76f, -.13f), new(1.66f, .54f, .04f), Satin(0x1B2545), .02f);
        decals.Paint(mesh, Side.Upright(new(0, 1.8f, -.1f), 1.56f, .46f), canvas =>
        {
            canvas.Fill(Shape.Box(0, 0, 156, 46), 0x1B2545);
            canvas.Text("$0.99", 78, 36, 40, 0x9CF05C);
        }, Satin(0xFFFFFF));
        mesh.Tube([new(1.3f, .9f, -.3f), new(1.62f, .95f, -.2f), new(1.62f, 1.5f, .1f)], .07f, Paint(0xDDE4EE), sides: 8).Ball(new(1.62f, 1.56f, .13f), new(.15f), red, 2);
    }, 20, 12) { Stands = true };

    /// <summary>The wall behind the counter, with two shelves.</summary>
    public static readonly Sprite Wall = new("store", new(1613, 1650, canvas =>
    {
        canvas.Fill(Shape.Box(0, 0, 1613, 1650), 0xC97A3A, 0x7A3A18);
        for (var x = 0f; x < 1613; x += 118)
        {
            canvas.Fill(Shape.Box(x, 0, 6, 1650), 0x4A1E0A, .55f);
            canvas.Fill(Shape.Box(x + 6, 0, 4, 1650), 0xFFC88A, .25f);
        }
        using (var glow = SKShader.CreateRadialGradient(new(900, 420), 900,
            [Inking.Tone(0xFFF0B0, .85f), Inking.Tone(0xFFC46A, .4f), Inking.Tone(0xFF9A3C, 0)], [0, .4f, 1], SKShaderTileMode.Clamp))
        using (var paint = new SKPaint { Shader = glow, IsDither = true })
            canvas.DrawPaint(paint);
        foreach (var y in new[] { 480f, 777 })
        {
            canvas.Fill(Shape.Box(0, y + 34, 1613, 60), 0x2A0E04, .3f);
            canvas.Part(Shape.Box(-20, y, 1653, 40, 6), 0xE9A25A, 0xA85A24, outline: 6, bevel: 4);
        }
    }) { Detail = .6f });

    public static readonly Sprite Counter = new("counter", new(1613, 560, canvas =>
    {
        canvas.Fill(Shape.Box(0, 0, 1613, 62), 0xFFCB86, 0xE2984C);
        canvas.Fill(Shape.Box(0, 0, 1613, 6), 0xFFF0CC);
        canvas.Fill(Shape.Box(0, 60, 1613, 26), 0xB8642A, 0x8A4418);
        canvas.Fill(Shape.Box(0, 86, 1613, 480), 0x8E3A2A, 0x5A1C16);
        for (var x = 70f; x < 1613; x += 150)
            canvas.Fill(Shape.Box(x, 86, 7, 480), 0x3A0E0A, .4f);
        canvas.Fill(Shape.Box(0, 86, 1613, 22), 0x1E0604, .45f);
    }) { Detail = .6f });

    /// <summary>A lit shelf in the counter, and the glass before it.</summary>
    public static readonly Sprite Showcase = new("showcase", new(1232, 474, canvas =>
    {
        using var frame = Shape.Box(0, 0, 1232, 474, 34);
        canvas.Shadow(frame, 10, 14, .5f);
        canvas.Part(frame, 0xFFCB86, 0xB8642A, outline: 7, bevel: 6);
        using var inside = Shape.Box(34, 34, 1164, 406, 16);
        canvas.Fill(inside, 0x8A3E4A, 0x4A1A34);
        canvas.Save();
        canvas.ClipPath(inside, SKClipOperation.Intersect, true);
        using (var glow = SKShader.CreateRadialGradient(new(616, 20), 760, [Inking.Tone(0xFFF0B0, .8f), Inking.Tone(0xFFB46A, .3f), Inking.Tone(0xFF9A3C, 0)], [0, .4f, 1], SKShaderTileMode.Clamp))
        using (var paint = new SKPaint { Shader = glow, IsDither = true })
            canvas.DrawPaint(paint);
        canvas.Part(Shape.Box(20, 400, 1192, 60, 4), 0xE2384A, 0x9A1A34, outline: 5, bevel: 4);
        canvas.Restore();
    }) { Bleed = new(40) });

    public static readonly Sprite Pane = new("pane", new(1164, 406, canvas =>
    {
        canvas.ClipRect(new(0, 0, 1164, 406));
        foreach (var (x, width) in new[] { (150f, 90f), (270, 28), (880, 130) })
            canvas.Fill(Shape.Path($"M{x} 0 H{x + width} L{x + width - 190} 406 H{x - 190} Z"), 0xFFFFFF, .13f);
    }));

    public static readonly Sprite Lamp = new("store lamp", new(420, 300, canvas =>
    {
        using (var glow = SKShader.CreateRadialGradient(new(210, 168), 210,
            [Inking.Tone(0xFFF6C0, .9f), Inking.Tone(0xFFE08A, .35f), Inking.Tone(0xFFC46A, 0)], [0, .4f, 1], SKShaderTileMode.Clamp))
        using (var paint = new SKPaint { Shader = glow, IsDither = true })
            canvas.DrawRect(0, 0, 420, 420, paint);
        canvas.Fill(Shape.Box(206, -10, 8, 70), Inking.Ink);
        canvas.Part(Shape.Circle(210, 158, 30), 0xFFFDE8, 0xFFE27A, outline: 5, bevel: 2);
        canvas.Part(Shape.Path("M176 56 H244 L322 148 C300 164 120 164 98 148 Z", 8), 0x3FBF7A, 0x1A7A4A, outline: 7, bevel: 5);
        canvas.Fill(Shape.Path("M190 66 L214 66 L196 138 L140 140 Z", 6), 0xFFFFFF, .22f);
    }) { Bleed = new(0, 10, 0, 120) });

    public static readonly Sprite Sign = new("ring sign", new(250, 130, canvas =>
    {
        using var card = Shape.Path("M10 20 H240 L250 130 H0 Z", 8);
        canvas.Shadow(card, 6, 6, .4f);
        canvas.Part(card, 0xFFFDF2, 0xF2DDB0, outline: 6, bevel: 2);
    }) { Bleed = new(12) });
}
