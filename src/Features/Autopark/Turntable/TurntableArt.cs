using System.Numerics;
using SkiaSharp;
using static Engine.Finish;
using static Art.Trimmings;

namespace Features;

/// <summary>A garage after hours: a polished turntable with lamps, a diner's floor, and what a garage collects.</summary>
static class TurntableArt
{
    /// <summary>Of the polished disc.</summary>
    public const float Radius = 3.16f;

    static readonly Vector3 BulbSize = new(.085f, .06f, .085f);

    /// <summary>The first is in front, where one looks.</summary>
    static readonly Vector3[] BulbPlaces =
        [.. Enumerable.Range(10, 40).Select(i => i * MathF.Tau / 40).Select(angle => new Vector3(MathF.Cos(angle) * 3.41f, .05f, MathF.Sin(angle) * 3.41f))];

    static readonly (float Height, float Radius)[] Rim = [(-.14f, 3.75f), (-.02f, 3.72f), (.03f, 3.6f), (.03f, 3.22f), (-.03f, Radius)];

    static readonly MeshShelf<string> Meshes = new();
    static readonly Material Polished = new("world_lit") { Texture = SignPainter.Texture, Transparent = true, CastsShadow = false };
    static readonly Finish Night = 0x2A2350;

    /// <summary>Spreads from under a car that has just landed.</summary>
    public static readonly Sprite Shock = new("shock", new Drawing(256, 256, canvas =>
    {
        using var ring = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 9, Color = SKColors.White, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 3) };
        canvas.DrawCircle(128, 128, 112, ring);
    }) { Detail = 1 });

    /// <summary>The polished disc, which dimly reflects whatever stands on it.</summary>
    public static Node Disc() => new("disc")
    {
        new MeshRenderer
        {
            Mesh = Meshes.Get("disc", () => new MeshBuilder().Loft([Ring.Circle(-.002f, Radius, 72), Ring.Circle(0, Radius, 72)], [Night], Caps.Top).Build("disc")),
            Material = Polished, Tint = new(1, 1, 1, .7f), CastsShadow = false,
        },
    };

    /// <summary>Hides what the floor around the disc would hide, and isn't seen itself.</summary>
    public static Node Edge() => new("edge")
    {
        new MeshRenderer
        {
            Mesh = Meshes.Get("edge", BuildEdge),
            Material = SignPainter.Material, Tint = Color.Clear, CastsShadow = false,
        },
    };

    /// <summary>All of the garage that never moves. Its ring takes the tint of the renderer.</summary>
    public static Node Hall() => new("hall")
    {
        new MeshRenderer { Mesh = Meshes.Get("hall", BuildHall), Material = SignPainter.Material },
    };

    /// <summary>The lamps around the turntable.</summary>
    public static IEnumerable<Node> Bulbs()
    {
        var bulb = Meshes.Get("bulb", () => new MeshBuilder { CloseUp = true }.Ball(default, BulbSize, Lamp(Color.White) with { Tinted = true }, 1).Build("bulb"));
        foreach (var place in BulbPlaces)
        {
            var node = new Node("bulb") { new MeshRenderer { Mesh = bulb, Material = SignPainter.Material, CastsShadow = false } };
            node.Transform.LocalPosition = place;
            yield return node;
        }
    }

    static Mesh BuildEdge()
    {
        var mesh = new MeshBuilder().Loft([Ring.Circle(-.004f, 16, 72), .. Rim.Select(ring => Ring.Circle(ring.Height, ring.Radius, 72))], [Night], Caps.None);
        foreach (var place in BulbPlaces)
            mesh.Ball(place, BulbSize, Night, 1);
        return mesh.Build("edge");
    }

    static Mesh BuildHall()
    {
        const float back = -5.4f;
        var mesh = new MeshBuilder { CloseUp = true };
        Floor(mesh);
        mesh.Loft([.. Rim.Select(ring => Ring.Circle(ring.Height, ring.Radius, 72))],
            [Satin(0x4A3A8A), Chrome, Satin(Color.White) with { Tinted = true }, Chrome], Caps.None);
        mesh.Loft([Ring.Circle(-.03f, Radius, 72), Ring.Circle(-.028f, Radius, 72)], [Night], Caps.Top);
        using (mesh.At(-2.5f, -.12f, back, 14, .8f))
            OldPump(mesh);
        using (mesh.At(2.45f, -.12f, back, -12, .84f))
            Cabinet(mesh);
        Street.Barrel(0x2060A8).AddTo(mesh, -3.25f, back - .1f, scale: 1.1f);
        Street.TirePile.AddTo(mesh, 3.55f, back + .1f, scale: .9f, y: -.1f);
        // Only wide windows see these.
        Street.TirePile.AddTo(mesh, -5.2f, back + .2f, 40, 1.1f, -.1f);
        using (mesh.At(-7, -.12f, back, 18, .84f))
            Cabinet(mesh);
        using (mesh.At(6.1f, -.12f, back, -16, .8f))
            OldPump(mesh);
        Street.Barrel(0xE0313E).AddTo(mesh, 7.4f, back, scale: 1.1f);
        return mesh.Build("hall");
    }

    /// <summary>The diner's floor, on both sides of the turntable and before it.</summary>
    static void Floor(MeshBuilder mesh)
    {
        const float tile = 1.1f;
        Finish dark = Satin(0x2E2560), light = Satin(0x9A86CE);
        for (var x = -16; x < 16; x++)
            for (var z = -6; z < 16; z++)
                mesh.Flat(Side.Lying(new((x + .5f) * tile, -.14f, (z + .5f) * tile), tile, tile), (x + z) % 2 == 0 ? dark : light);
    }

    /// <summary>A gas pump from the days when gas had a face.</summary>
    static void OldPump(MeshBuilder mesh)
    {
        Finish red = Lacquer(0xA8222E), cream = Lacquer(0xC9A890);
        mesh.Box(default, new(1.15f, .22f, .9f), Satin(0x2B2E38), .06f)
            .Lathe(new(0, .2f, 0), [(.46f, 0), (.46f, 1.5f), (.4f, 1.6f)], [red], 28)
            .Lathe(new(0, 1.78f, 0), [(.3f, 0), (.5f, .05f), (.54f, .2f), (.54f, .85f), (.46f, 1)], [DarkChrome, cream, cream], 28);
        mesh.Picture(Side.Upright(new(0, 1.93f, .56f), .8f, .8f), Dial.UpperLeft, Dial.LowerRight, Sign(0xFFFFFF));
        using (mesh.At(0, 3.2f, .2f))
            mesh.Extrude(Cutout.Of("M50 14 L61 38 L87 41 L68 59 L73 85 L50 72 L27 85 L32 59 L13 41 L39 38 Z", .74f), 0, .08f, Satin(0xE0313E), .02f);
        var sign = SignPainter.Word("GAS", .7f, .3f, SignColors.Yellow);
        mesh.Picture(Side.Upright(new(0, 1.2f, .475f), .7f, .3f), sign.UpperLeft, sign.LowerRight, Sign(0xFFFFFF));
        mesh.Ball(new(0, 3.2f, 0), new(.44f, .44f, .26f), Lamp(0xFFF3D0), 3).Cylinder(new(0, 2.76f, 0), .16f, .1f, DarkChrome, sides: 18);
        mesh.Pipe([new(.46f, 1.3f, .1f), new(.72f, 1.1f, .3f), new(.7f, .5f, .4f), new(.52f, .35f, .45f), new(.5f, .9f, .46f)], .05f, 0x1B1C22);
    }

    static readonly Sign Dial = SignPainter.Paint(.8f, .8f, canvas =>
    {
        canvas.Clear(Inking.Tone(0xC9A890));
        canvas.Fill(Shape.Circle(40, 40, 38), 0x2B2E38);
        canvas.Fill(Shape.Circle(40, 40, 32), 0xFFFFFF, 0xFFF0D0);
        for (var hour = 0; hour < 12; hour++)
            canvas.Turned(hour * 30, 40, 40, () => canvas.Fill(Shape.Box(38.5f, 11, 3, hour % 3 == 0 ? 9 : 5), 0x2B2E38));
        canvas.Turned(38, 40, 40, () => canvas.Fill(Shape.Path("M38 40 L40 16 L42 40 Z"), 0xE0313E));
        canvas.Fill(Shape.Circle(40, 40, 4), 0xE0313E);
    });

    static void Cabinet(MeshBuilder mesh)
    {
        mesh.Box(new(0, .16f, 0), new(1.5f, 2.1f, .9f), Lacquer(0xA02030), .07f);
        for (var drawer = 0; drawer < 5; drawer++)
            mesh.Box(new(0, .28f + drawer * .39f, .45f), new(1.34f, .33f, .06f), Lacquer(0xB83040), .03f)
                .Box(new(0, .46f + drawer * .39f, .5f), new(.8f, .05f, .06f), DarkChrome, .02f);
        mesh.Box(new(0, 2.26f, 0), new(1.6f, .08f, 1), Satin(0x2B2E38), .03f)
            .Box(new(-.35f, 2.34f, .05f), new(.6f, .34f, .4f), Lacquer(0x2E8BFF), .05f).Box(new(-.35f, 2.66f, .05f), new(.36f, .08f, .08f), DarkChrome, .02f)
            .Cylinder(new(.38f, 2.34f, .1f), .17f, .46f, Lacquer(0xFFC62E), sides: 20).Cylinder(new(.38f, 2.8f, .1f), .06f, .14f, DarkChrome, sides: 12);
        foreach (var x in new[] { -.6f, .6f })
            mesh.Axle(new(x, .1f, .3f), .1f, .08f, 0x1B1C22, 12);
    }
}
