using SkiaSharp;
using static Engine.Finish;
using static Art.Trimmings;

namespace Features;

/// <summary>A freight box with something in it that can't wait.</summary>
sealed class FreightBox
{
    const float Half = 2, High = 3.5f, Deep = 4, WideOpen = 168;

    static readonly MeshShelf<string> Meshes = new();
    static readonly Finish Blue = Lacquer(0x2E7FE8), Rim = Satin(0x1C57B4), Inside = Lamp(0xC8481A);

    readonly Node[] _doors = [Door(1), Door(-1)];
    readonly MeshRenderer _seam;

    public FreightBox()
    {
        Node.Add(new MeshRenderer { Mesh = Meshes.Get("box", BuildBox), Material = SignPainter.Material });
        Node.Add(_doors);
        _seam = new()
        {
            Mesh = Meshes.Get("seam", () => new MeshBuilder().Box(default, new(.1f, High - .1f, .04f), Neon(Color.White) with { Tinted = true }).Build("seam")),
            Material = SignPainter.Material, CastsShadow = false,
        };
        var seam = new Node("seam") { _seam };
        seam.Transform.LocalPosition = new(0, .05f, .12f);
        Node.Add(seam);
        Heat = Opened = 0;
    }

    public Node Node { get; } = new("freight");

    /// <summary>How bright it is behind the doors.</summary>
    public float Heat { get; set { field = value; _seam.Tint = Color.Lerp(Color.Hex(0x16386E), Color.Hex(0xFFE27A), value); } }

    /// <summary>From closed to wide open.</summary>
    public float Opened
    {
        get;
        set
        {
            field = value;
            _seam.ForcedOff = value > .02f;
            foreach (var (number, door) in _doors.Index())
                door.Transform.LocalRotation = Rotations.Yaw((number == 0 ? -1 : 1) * WideOpen * value);
        }
    }

    static Node Door(int side)
    {
        var door = new Node("door") { new MeshRenderer { Mesh = Meshes.Get($"door {side}", () => BuildDoor(side)), Material = SignPainter.Material } };
        door.Transform.LocalPosition = new(side * (Half + .06f), 0, .02f);
        return door;
    }

    /// <summary>A door, from its hinge to the middle of the box.</summary>
    static Mesh BuildDoor(int side)
    {
        var mesh = new MeshBuilder { CloseUp = true };
        mesh.Box(new(-side * 1.03f, 0, 0), new(2.04f, High, .1f), Blue, .03f);
        foreach (var face in new[] { .07f, -.07f })
        {
            for (var rib = 0; rib < 6; rib++)
                mesh.Box(new(-side * (.2f + rib * .33f), .12f, face), new(.19f, High - .24f, .08f), Blue.Shade(1.12f), .03f);
            foreach (var rod in new[] { .5f, 1.62f })
                mesh.Cylinder(new(-side * rod, .05f, face * 2), .045f, High - .1f, Chrome, sides: 10);
        }
        return mesh.Build("door");
    }

    static Mesh BuildBox()
    {
        var mesh = new MeshBuilder { CloseUp = true };
        mesh.Picture(Side.Upright(new(0, 0, -Deep), Half * 2, High), Light.UpperLeft, Light.LowerRight, new Finish(Color.White, Surface.Lamp))
            .Flat(Side.Lying(new(0, .16f, -Deep / 2), Half * 2, Deep), Inside)
            .Quad(new(-Half, High, -Deep), new(Half, High, -Deep), new(Half, High, 0), new(-Half, High, 0), Inside)
            .Quad(new(Half, 0, 0), new(Half, High, 0), new(Half, High, -Deep), new(Half, 0, -Deep), Inside)
            .Quad(new(-Half, 0, -Deep), new(-Half, High, -Deep), new(-Half, High, 0), new(-Half, 0, 0), Inside);
        mesh.Box(new(0, -.14f, -Deep / 2), new(Half * 2 + .4f, .3f, Deep), Rim, .06f).Box(new(0, High + .02f, -Deep / 2), new(Half * 2 + .4f, .2f, Deep), Rim, .06f)
            .Box(new(0, High, -.12f), new(Half * 2 + .5f, .36f, .36f), Rim, .08f).Box(new(0, -.16f, -.05f), new(Half * 2 + .5f, .3f, .36f), Rim, .08f);
        foreach (var side in new[] { 1, -1 })
        {
            mesh.Box(new(side * (Half + .12f), 0, -Deep / 2), new(.12f, High, Deep), Blue, .03f).Box(new(side * (Half + .14f), -.1f, -.2f), new(.24f, High + .4f, .3f), Rim, .08f);
            foreach (var height in new[] { -.16f, High })
                mesh.Box(new(side * (Half + .1f), height, -.08f), new(.46f, .38f, .46f), Chrome, .08f);
        }
        var warning = SignPainter.Word("MAY CONTAIN CARS", 2.9f, .44f, SignColors.Yellow);
        mesh.Box(new(0, High + .32f, .02f), new(3.1f, .6f, .14f), Satin(0x2B2E38), .06f)
            .Picture(Side.Upright(new(0, High + .4f, .1f), 2.9f, .44f), warning.UpperLeft, warning.LowerRight, Sign(0xFFFFFF));
        return mesh.Build("freight");
    }

    /// <summary>The light that fills the open box.</summary>
    static readonly Sign Light = SignPainter.Paint(2, 1.75f, canvas =>
    {
        using var paint = new SKPaint
        {
            Shader = SKShader.CreateRadialGradient(
                new(100, 88), 120, [Inking.Tone(0xFFFFFF), Inking.Tone(0xFFF0B0), Inking.Tone(0xFF9E2A), Inking.Tone(0xD8451E)], [0, .3f, .7f, 1], SKShaderTileMode.Clamp),
        };
        canvas.DrawPaint(paint);
    });

    /// <summary>Smoke from the tires: large near the wheels, and ever smaller outwards and upwards.</summary>
    public static Node Smoke(int side)
    {
        var smoke = new Node("smoke") { new MeshRenderer { Mesh = Meshes.Get($"smoke {side}", Build), Material = SignPainter.Material, CastsShadow = false } };
        smoke.Transform.LocalPosition = new(side * 1.7f, 0, 1.2f);
        return smoke;

        Mesh Build()
        {
            var (mesh, random) = (new MeshBuilder(), new Random(11 + side));
            for (var i = 0; i < 24; i++)
            {
                var share = i / 23f;
                var size = float.Lerp(.6f, .16f, share) * (.8f + random.NextSingle() * .4f);
                mesh.Ball(new(side * 1.5f * random.NextSingle() * (.4f + share * .6f), size * .7f + share * random.NextSingle() * 1.3f, (random.NextSingle() - .8f) * 1.4f),
                    new(size, size * .92f, size), i % 3 == 0 ? 0xFFDCC8 : 0xFFF0E4, 2);
            }
            return mesh.Build("smoke");
        }
    }
}
