using System.Numerics;
using SkiaSharp;
using static System.MathF;
using static Engine.Finish;

namespace Features;

/// <summary>A furnace in a brick wall. Its mouth is where a card is born.</summary>
static class Furnace
{
    public static readonly Lighting Light = Lighting.Display with
    {
        ToSun = new(-.3f, .8f, 1), Sun = new Vector3(1, .72f, .62f) * 1.55f, Sky = new Vector3(.44f, .4f, .9f) * .72f, Bounce = new Vector3(1, .45f, .25f) * .8f,
        Surfaces = new(.8f), Rim = .3f,
    };

    const float Radius = 2.2f, Spring = 3.1f, Depth = -.9f;

    static readonly Finish[] Bricks = [0x6E4650, 0x7E525A, 0x5E3C4A, 0x764A52, 0x684252];

    static ReadOnlySpan<int> Sides => [-1, 1];

    /// <param name="width">Metres of wall, for wide screens.</param>
    public static void Build(MeshBuilder mesh, Decals decals, float width)
    {
        Wall(mesh, width);
        Mouth(mesh, decals);
        Arch(mesh);
        Hearth(mesh);
        Tools(mesh);
    }

    static void Wall(MeshBuilder mesh, float width)
    {
        const float brick = .96f, course = .46f;
        var random = new Random(5);
        var half = width / 2;
        foreach (var (x, y, wide, high) in new[] { (-half / 2 - 1.15f, -8f, half - 2.3f, 17f), (half / 2 + 1.15f, -8, half - 2.3f, 17), (0, -8, 5, 7.7f), (0, 5.2f, 5, 4) })
            mesh.Flat(Side.Upright(new(x, y, -.3f), wide, high), 0x2E1C2C);
        for (var row = 0; row < 34; row++)
            for (var column = 0; column < width / brick; column++)
            {
                var (x, y) = (-half + column * brick + row % 2 * brick / 2, -7.5f + row * course);
                if (y > -.4f && (y < Spring ? Abs(x) < Radius + .36f : Vector2.Distance(new(x, y + .2f), new(0, Spring)) < Radius + .36f))
                    continue;
                mesh.Box(new(x, y, -.12f - random.NextSingle() * .05f), new(.9f, .4f, .3f), Bricks[random.Next(Bricks.Length)], .06f);
            }
    }

    static void Arch(MeshBuilder mesh)
    {
        const int stones = 13;
        Finish dark = 0x948088, light = 0xA89098;
        for (var i = 0; i < stones; i++)
        {
            var angle = PI * (i + .5f) / stones;
            var (sin, cos) = SinCos(angle);
            var isKey = i == stones / 2;
            using (mesh.At(cos * (Radius + .28f), Spring + sin * (Radius + .28f), .12f, roll: angle * 180 / PI - 90))
                mesh.Box(new(0, -.3f, 0), new(.56f, isKey ? .78f : .62f, .5f), isKey ? Satin(0xE09A2A) : i % 2 == 0 ? light : dark, .08f, new(1.12f, 1));
        }
        foreach (var side in Sides)
            for (var i = 0; i < 5; i++)
                mesh.Box(new(side * (Radius + .28f), i * .62f, .12f), new(.66f, .58f, .5f), i % 2 == 0 ? dark : light, .08f);
    }

    static void Hearth(MeshBuilder mesh)
    {
        var random = new Random(7);
        mesh.Box(new(0, -.34f, .55f), new(6.2f, .36f, 1.5f), Satin(0x5A5F78), .08f).Box(new(0, -.62f, .5f), new(5.6f, .3f, 1.2f), Satin(0x444860), .06f);
        for (var i = 0; i < 15; i++)
            mesh.Ball(new(-2.9f + i * .415f, -.16f, 1.3f), new(.05f), Satin(0x8A90A8), 1);
        for (var i = 0; i < 34; i++)
            mesh.Rock(new(-1.95f + random.NextSingle() * 3.9f, .04f, .1f + random.NextSingle() * .85f),
                new Vector3(.26f, .2f, .24f) * (.7f + random.NextSingle() * .5f),
                (i % 4) switch { 0 => 0x3A2028, 1 => Neon(0xFFB02E), 2 => Neon(0xFF6A1E), _ => Neon(0xE83A14) }, i, .25f);
    }

    static void Mouth(MeshBuilder mesh, Decals decals)
    {
        decals.Paint(mesh, Side.Upright(new(0, -.3f, Depth), 2 * Radius + .6f, Spring + Radius + .7f), PaintFire, Neon(0xFFFFFF), fine: 1.2f);
        // The inside of the wall, lit by the fire.
        var glow = Lamp(0xC8401C);
        for (var i = 0; i < 24; i++)
            mesh.Quad(At(i, Depth), At(i, .1f), At(i + 1, .1f), At(i + 1, Depth), glow);
        foreach (var side in Sides)
        {
            Vector3 low = new(side * (Radius + .02f), -.3f, Depth), high = low with { Y = Spring }, front = Vector3.UnitZ;
            if (side < 0)
                mesh.Quad(low, low + front, high + front, high, glow);
            else
                mesh.Quad(low + front, low, high, high + front, glow);
        }

        static Vector3 At(int step, float depth)
        {
            var (sin, cos) = SinCos(PI * step / 24);
            return new(cos * (Radius + .02f), Spring + sin * (Radius + .02f), depth);
        }
    }

    static void PaintFire(SKCanvas canvas)
    {
        const float arch = 235;
        var (width, height) = ((2 * Radius + .6f) * 100, (Spring + Radius + .7f) * 100);
        var top = height - Spring * 100 - 30;
        canvas.Fill(Shape.Box(0, 0, width, height), 0x2E1C2C);
        canvas.ClipPath(Shape.Path($"M{width / 2 - arch} {height} V{top} A{arch} {arch} 0 0 1 {width / 2 + arch} {top} V{height} Z"), SKClipOperation.Intersect, true);
        using (var glow = SKShader.CreateRadialGradient(new(width / 2, height * .6f), height * .66f,
            [Inking.Tone(0xFFF3B0), Inking.Tone(0xFFC24A), Inking.Tone(0xF5781E), Inking.Tone(0xC8321E), Inking.Tone(0x6A1624)], [0, .3f, .56f, .8f, 1], SKShaderTileMode.Clamp))
        using (var paint = new SKPaint { Shader = glow })
            canvas.DrawRect(0, 0, width, height, paint);
        var random = new Random(11);
        foreach (var (count, high, wide, upper, lower, alpha) in new (int, float, float, uint, uint, float)[]
            { (9, 430, 88, 0xE8481E, 0xFF8A1E, .85f), (10, 330, 76, 0xFF8A1E, 0xFFB83A, .95f), (11, 235, 62, 0xFFC03A, 0xFFE98A, 1), (12, 140, 46, 0xFFF0A0, 0xFFFFFF, 1) })
            for (var i = 0; i < count; i++)
            {
                // Highest beside the card, where it can be seen.
                var (x, size, lean) = (20 + i * (width - 40) / (count - 1) + random.Next(-14, 14), high * (.62f + .42f * random.NextSingle()) * (i % 2 == 0 ? 1 : .74f), random.Next(-26, 26));
                Tongue(canvas, x, height, wide, size, lean, upper, lower, alpha);
            }
    }

    static void Tongue(SKCanvas canvas, float x, float floor, float wide, float size, float lean, uint upper, uint lower, float alpha)
    {
        using var tongue = Shape.Path(
            $"M{x - wide * .6f} {floor + 10} C{x - wide * .95f} {floor - size * .4f} {x - wide * .1f} {floor - size * .5f} {x + lean} {floor - size} "
            + $"C{x + lean * .4f + wide * .3f} {floor - size * .62f} {x + wide * .95f} {floor - size * .42f} {x + wide * .6f} {floor + 10} Z");
        using var shade = SKShader.CreateLinearGradient(new(0, floor - size), new(0, floor), [Inking.Tone(upper, alpha), Inking.Tone(lower, alpha)], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shade, IsAntialias = true };
        canvas.DrawPath(tongue, paint);
    }

    /// <summary>Tongs and a hammer hang beside the fire.</summary>
    static void Tools(MeshBuilder mesh)
    {
        Finish iron = Satin(0x6A708A), wood = Satin(0x9A5A34);
        foreach (var side in Sides)
        {
            mesh.Box(new(side * 3.16f, 4.05f, .12f), new(.5f, .1f, .12f), iron, .03f);
            using (mesh.At(side * 3.16f, 4.1f, .26f, roll: side * 2, scale: .78f))
                if (side < 0)
                    mesh.Tube([new(0, 0, 0), new(0, -1.9f, 0)], .06f, wood, sides: 10).Box(new(0, -2.3f, 0), new(.72f, .42f, .34f), iron, .08f);
                else
                    foreach (var arm in Sides)
                        mesh.Tube([new(arm * .12f, 0, 0), new(arm * .14f, -.9f, 0), new(-arm * .05f, -1.3f, 0), new(-arm * .2f, -1.7f, 0),
                            new(-arm * .04f, -2.2f, 0)], .05f, iron, sides: 8);
        }
    }
}
