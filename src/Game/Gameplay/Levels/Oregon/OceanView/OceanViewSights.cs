using System.Numerics;
using SkiaSharp;
using static Engine.Finish;

namespace Game;

/// <summary>What only <see cref="OceanView"/> has.</summary>
static class OceanViewSights
{
    static readonly int[] Paints = [0xE8392F, 0x2E8BFF, 0xFFC62E, 0x21B08A, 0xFF7A2E, 0x46C3E8, 0x7A5BE0, 0xF26D9B, 0xF4F1EA];

    /// <summary>A car, after the press.</summary>
    static void Cube(MeshBuilder mesh, Vector3 foot, int paint, float turn)
    {
        using (mesh.At(foot.X, foot.Y, foot.Z, turn))
        {
            Finish body = Satin(Paints[paint % Paints.Length]);
            mesh.Box(default, new(2, 1.25f, 1.7f), body, .12f).Box(new(.1f, .25f, .02f), new(2.04f, .16f, 1.76f), body.Shade(.72f), .02f)
                .Box(new(-.1f, .8f, -.02f), new(2.05f, .12f, 1.74f), body.Shade(.8f), .02f)
                .Flat(Side.Upright(new(.45f, .42f, .885f), .5f, .34f), Satin(0x2B5C8C))
                    .Flat(Side.Upright(new(-.6f, .5f, .885f), .26f, .26f), 0xFFF4DF)
                .Flat(Side.Lying(new(-.3f, 1.262f, .1f), 1.1f, .22f), body.Shade(.75f))
                    .Flat(Side.Lying(new(.35f, 1.264f, -.4f), .7f, .16f), 0xE6EAF0);
        }
    }

    /// <summary>So many cubes on top of each other.</summary>
    public static Prop Cubes(int height, int seed) => new("cubes", mesh =>
    {
        for (var i = 0; i < height; i++)
            Cube(mesh, new(i * 7 % 3 * .12f - .1f, i * 1.25f, i * 5 % 3 * .1f), seed + i * 4, i * 37 % 14 - 7);
    });

    /// <summary>Things that were needed until last week.</summary>
    public static Prop Junk(int seed) => new("junk", mesh => Litter(mesh, default, seed));

    static void Litter(MeshBuilder mesh, Vector3 foot, int seed)
    {
        using (mesh.At(foot.X, foot.Y, foot.Z, seed * 67 % 360, roll: seed * 13 % 24 - 12))
            switch (seed % 8)
            {
                case 0: // A fridge.
                    mesh.Box(default, new(.9f, 1.7f, .8f), 0xFFFFFF, .08f).Box(new(.3f, .9f, .42f), new(.07f, .4f, .07f), 0x8A93A6, 0);
                    break;
                case 1: // A television.
                    mesh.Box(default, new(1.2f, .9f, .7f), 0xC87A3C, .08f).Flat(Side.Upright(new(-.12f, .16f, .36f), .76f, .58f), Satin(0x58C8E0));
                    break;
                case 2: // An armchair.
                    mesh.Box(default, new(1.3f, .55f, 1.1f), 0xE0508C, .16f).Box(new(0, .3f, -.45f), new(1.3f, .95f, .35f), 0xE0508C, .16f);
                    break;
                case 3:
                    Street.Tire(mesh, 0, 0, 0, .6f, .32f);
                    Street.Tire(mesh, .2f, .3f, .1f, .5f, .3f);
                    break;
                case 4: // A bathtub.
                    mesh.Lathe(default, [(.5f, 0), (.8f, .5f), (.85f, .55f), (.7f, .45f)], [Satin(0xFFFFFF)], 12, depthScale: .6f, cap: 0xB8C4D0);
                    break;
                case 5:
                    mesh.Cylinder(default, .36f, 1, Satin(0x2E8BFF), sides: 10);
                    break;
                case 6: // Bags.
                    mesh.Rock(new(0, .35f, 0), new(.6f, .5f, .55f), 0x39404F, seed, .15f)
                        .Rock(new(.7f, .25f, .2f), new(.42f, .38f, .42f), 0x4C5468, seed + 1, .15f);
                    break;
                default: // A washing machine.
                    mesh.Box(default, new(.9f, 1, .8f), 0xE6EAF0, .07f).Panel(Side.Upright(new(0, .18f, .41f), .56f, .56f), 0x2B5C8C, .28f);
                    break;
            }
    }

    /// <summary>A heap of rubbish, which stands where other places have mountains.</summary>
    public static void Heap(MeshBuilder mesh, Land land, float radiusX, float radiusZ, float height, int seed)
    {
        var random = new Random(seed * 31);
        height *= .62f;
        (float Up, float Reach)[] levels = [(-.05f, 1.25f), (.25f, .98f), (.55f, .68f), (.85f, .34f), (1, .12f)];
        mesh.Loft([.. levels.Select(level => Ring.Shape(level.Up * height, 18, _ => radiusX * level.Reach * (.88f + random.NextSingle() * .22f),
            radiusZ / radiusX))],
            [land.RockFoot, land.DarkGround, 0x847464, 0x948068], Caps.Top, smoothing: 0);
        for (var i = 0; i < radiusX * 7; i++)
        {
            var (sin, cos) = MathF.SinCos(random.NextSingle() * MathF.PI);
            var up = .06f + random.NextSingle() * .86f;
            var reach = 1.12f - up;
            Vector3 place = new(cos * radiusX * reach, up * height, sin * radiusZ * reach);
            if (i % 3 == 0)
                Cube(mesh, place - new Vector3(0, .5f, 0), random.Next(9), random.Next(360));
            else
                using (mesh.At(place.X, place.Y, place.Z, scale: 1.5f))
                    Litter(mesh, default, random.Next(40));
        }
    }

    /// <summary>The size of the painted sea, which fills the land between the hills, and of the gate in it.</summary>
    const float Wide = 36, High = 7.6f, Gate = 4.75f, Lintel = 5;

    static readonly Sign Painting = SignPainter.Paint(Wide, High, canvas =>
    {
        canvas.Scale(Wide / 36, High / 7.6f);
        using var paint = new SKPaint { IsAntialias = true };
        paint.Shader = SKShader.CreateLinearGradient(new(0, 0), new(0, 420), [Ink(0x2C9CF0), Ink(0xC4F0FF)], SKShaderTileMode.Clamp);
        canvas.DrawRect(0, 0, 3600, 760, paint);
        paint.Shader = null;
        Fill(0xFFE24A, "M2780 170 a120 120 0 1 0 240 0 a120 120 0 1 0 -240 0 Z");
        foreach (var (x, y) in new[] { (280, 200), (1180, 130), (2150, 190), (3240, 250) })
            Fill(0xFFFFFF, $"M{x} {y} q16 -84 100 -66 q50 -84 134 -28 q100 -16 94 76 q-10 40 -66 40 h-200 q-66 0 -62 -22 Z");
        paint.Shader = SKShader.CreateLinearGradient(new(0, 380), new(0, 760), [Ink(0x1478D0), Ink(0x28C8DC)], SKShaderTileMode.Clamp);
        canvas.DrawRect(0, 385, 3600, 380, paint);
        paint.Shader = null;
        for (var row = 0; row < 4; row++)
            for (var i = 0; i < 18; i++)
                Fill(0xE4FBFF, FormattableString.Invariant($"M{i * 215 + row * 90 - 120} {445 + row * 74} q46 -34 92 0 q-46 -14 -92 0 Z"));
        Ship(820, 1.5f, 0xE8392F);
        Ship(2440, 1.1f, 0xFFC62E);
        Fill(0x2C70B8, "M3080 720 q60 -170 220 -150 q120 16 130 90 l110 -50 q-20 60 -14 110 q-50 -6 -96 -30 q-60 50 -180 50 Z");
        Fill(0xFFFFFF, "M3130 690 a16 16 0 1 0 32 0 a16 16 0 1 0 -32 0 Z");

        void Ship(float x, float size, uint sail)
        {
            canvas.Save();
            canvas.Translate(x, 420);
            canvas.Scale(size);
            Fill(0xFFFFFF, "M0 0 L92 -170 L92 0 Z");
            Fill(sail, "M106 -140 L190 0 L106 0 Z");
            Fill(0x8A4B2A, "M-24 12 H220 L176 56 H20 Z");
            canvas.Restore();
        }

        void Fill(uint color, string outline)
        {
            using var shape = SKPath.ParseSvgPathData(outline);
            paint.Color = Ink(color);
            canvas.DrawPath(shape, paint);
        }

        static SKColor Ink(uint color) => SignPainter.Ink(Color.Hex(color));
    });

    static readonly Prop Canvas = new("canvas", mesh =>
    {
        Finish frame = 0xFFF4DF;
        foreach (var (left, right, low) in new[] { (-Wide / 2, -Gate, .3f), (Gate, Wide / 2, .3f), (-Gate, Gate, Lintel) })
        {
            mesh.Box(new((left + right) / 2, low - .1f, -.18f), new(right - left + .3f, High - low + .35f, .35f), frame, .05f);
            var upperLeft = Share(left, High);
            mesh.Picture(new(new(left, low, .02f), new(right, low, .02f), new(right, High, .02f), new(left, High, .02f)), upperLeft,
                Share(right, low), Finish.Sign(0xFFFFFF));
        }

        static Vector2 Share(float x, float y) => Painting.UpperLeft
            + (Painting.LowerRight - Painting.UpperLeft) * new Vector2((x + Wide / 2) / Wide, 1 - y / High);
    });

    /// <summary>The ocean view: a painted sea before the dump, with a beach in front.</summary>
    public static readonly Prop Sea = new("ocean view", mesh =>
    {
        Finish wood = 0x8A5F3E;
        for (var i = 0; i < 9; i++)
            if (i * 4.4f - 17.6f is var x && MathF.Abs(x) > Gate)
                mesh.Box(new(x, 0, -.6f), new(.4f, High, .4f), wood, 0).Tube([new(x, High * .8f, -.7f), new(x, 0, -4)], .15f, wood, sides: 5);
        mesh.Board(SignPainter.Word("OCEAN VIEW", 8.4f, 1.7f, SignColors.Blue), 0, High + .35f, .3f, 0xFFC62E, .35f, legs: false);

        // Sand on both sides: the beach came in a truck.
        foreach (var side in new[] { -1, 1 })
            using (mesh.At(side * 11.3f, 0, 5.4f))
                mesh.Loft([Ring.Shape(.02f, 26, i => 6.2f + .3f * MathF.Sin(i * 1.3f), .78f),
                    Ring.Shape(.05f, 26, i => 6 + .3f * MathF.Sin(i * 1.3f), .78f)], [0xF8E0A8], Caps.Top);
        Seat(-14.2f, 4.6f, 8, 0xE8392F);
        Seat(-11.8f, 4.9f, 13, 0x2E8BFF);
        Shade(-13, 3.2f, 0xE8392F);
        Seat(13.8f, 5.4f, 17, 0xFFC62E);
        Shade(15, 4, 0x21A098);
        using (mesh.At(-8, 0, 6.6f, scale: 1.7f))
        {
            mesh.Lathe(default, [(1.25f, 0), (1.45f, .25f), (1.25f, .5f), (1.05f, .3f)], [0xFF5A9C, 0xFFC62E, 0xFFFFFF], 18, cap: Satin(0x48C8F0))
                .Person(16, Move.Wave, -.2f, 0, 180, .1f);
            Animals.Duck.AddTo(mesh, .5f, .1f, 60, 1, .3f);
        }
        mesh.Ball(new(11, .7f, 7.2f), new(.7f), Satin(0xFFFFFF), 2);
        foreach (var turn in new[] { 0, 120, 240 })
            using (mesh.At(11, .7f, 7.2f, turn: turn))
                mesh.Ball(new(.14f, 0, 0), new(.59f, .66f, .35f), Satin(0xE8392F), 1);
        Plants.Palm(0).AddTo(mesh, 8.2f, 3.6f, 30, .95f);
        // A telescope. Twenty-five cents show the sea larger.
        mesh.Cylinder(new(10.6f, 0, 4), .18f, 1.6f, 0x8A93A6, sides: 8);
        using (mesh.At(10.6f, 1.8f, 4, pitch: 12))
            mesh.Box(new(0, -.25f, 0), new(.9f, .6f, 1.3f), Satin(0x2E8BFF), .14f);
        using (mesh.At(-17.4f, 3.4f, 3.2f))
            Timber.Hang(mesh, "+$9,999", 1.5f);
        mesh.Box(new(-17.4f, 0, 3), new(.18f, 4.6f, .18f), wood, 0);

        void Seat(float x, float z, int who, int cloth)
        {
            using (mesh.At(x, 0, z, turn: 8, scale: 1.5f))
                mesh.Box(new(0, .3f, 0), new(1, .12f, 1.1f), cloth).Box(new(0, .35f, .55f), new(1, .85f, .12f), cloth)
                    .Person(who, Move.Sit, 0, 0, 0, .05f);
        }

        void Shade(float x, float z, int cloth)
        {
            using (mesh.At(x, 0, z, scale: 1.5f))
            {
                mesh.Tube([default, new(0, 2.5f, 0)], .05f, 0xFFFFFF, sides: 5);
                Street.Parasol(mesh, 2.1f, 1.35f, cloth, 0xFFFFFF);
            }
        }
    })
    {
        Life = () => [Canvas.Standing().Arriving(Debut.RollsDown(High))],
    };

    /// <summary>A fish of scrap on a heap. The rest of it is in Nevada.</summary>
    public static readonly Prop FishHeap = new("fish heap", mesh =>
    {
        Heap(mesh, OceanView.Dump, 6, 4.6f, 6, 3);
        using (mesh.At(.4f, 4, 1.6f, turn: 6, scale: 1.5f, roll: 10))
        {
            Finish scales = Satin(0x58A8D8), belly = Satin(0xD8F0F8);
            mesh.Ball(new(0, 0, 0), new(2.2f, .95f, .6f), scales).Ball(new(0, -.2f, .08f), new(1.95f, .72f, .58f), belly, 1)
                .Axle(new(-1.75f, .02f, 0), .62f, .14f, 0xF08A8A, 12).Axle(new(-1.84f, .02f, 0), .2f, .1f, 0xFFF4DF, 8)
                .Extrude([new(1.8f, 0), new(3.1f, 1.1f), new(2.75f, 0), new(3.1f, -1.1f)], -.1f, .1f, Satin(0x3C88C0), .04f)
                .Extrude([new(-.6f, .8f), new(.9f, .7f), new(.3f, 1.6f)], -.08f, .08f, Satin(0x3C88C0), .04f);
        }
    })
    {
        Life = () => [Fx.Smoke(Color.Hex(0xB4D070), 1.3f).Always().At(-2, 5.2f, 1), Fx.Smoke(Color.Hex(0xC4DC84), 1).Always()
            .At(2.6f, 4.6f, 2), .. Enumerable.Range(0, 3).Select(i =>
            new Node("gull") { Land.California.Bird.Body.Moving(), Land.California.Bird.Wings.Moving() }.At(0, 8 + i).Scaled(1.2f)
            .Circling(new(5, 3), 9 + i, i * 110))],
    };

    static readonly Prop Load = new("load", mesh =>
    {
        mesh.Tube([default, new(0, -3, 0)], .05f, 0x39404F, sides: 3).Cylinder(new(0, -3.5f, 0), 1, .5f, 0xE8392F, sides: 14);
        using (mesh.At(0, -5.1f, 0, turn: 30, roll: 8))
            Cars.Sedan.Build(mesh, 0x21B08A, 0xFFFFFF);
    });

    public static readonly Prop Crane = new("crane", mesh =>
    {
        foreach (var side in new[] { -1, 1 })
            mesh.Box(new(side * 1.2f, 0, 0), new(.8f, .9f, 3.6f), 0x39404F, .2f);
        mesh.Box(new(0, .9f, 0), new(2.8f, 1.9f, 2.6f), Satin(0xFFC62E), .2f).Flat(Side.Upright(new(-.6f, 1.5f, 1.32f), 1.1f, .9f), Satin(0x2B5C8C));
        mesh.Tube([new(.6f, 2.2f, 0), new(-4.2f, 8.2f, 1.5f)], .34f, Satin(0xFFC62E), .2f, 4);
    })
    {
        Life = () => [Load.Moving().At(-4.2f, 8.2f, 1.5f).Swaying(Vector3.UnitZ, 9, 3.4f)],
    };

    /// <summary>Where the trucks turn.</summary>
    public static readonly Prop Tracks = GroundMarks.Ruts(0x847C78, new(0, 0), new(1.5f, 6), new(-1, 13), new(2, 22), new(0, 30));
}
