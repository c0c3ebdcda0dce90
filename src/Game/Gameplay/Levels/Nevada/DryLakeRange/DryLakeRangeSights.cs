using System.Numerics;
using static Engine.Finish;

namespace Game;

/// <summary>What only <see cref="DryLakeRange"/> has.</summary>
static class DryLakeRangeSights
{
    static readonly Finish Steel = 0xC9CFC8, Olive = 0x7E8A56;

    static readonly Prop Bowl = new("bowl", mesh =>
    {
        using (mesh.At(0, 0, .2f, pitch: -24))
        {
            mesh.Lathe(default, [(.5f, -.5f), (1.9f, .1f), (3.1f, 1), (3.2f, 1.05f), (3, 1.05f), (1.8f, .28f), (.2f, -.1f)],
                [0xD9DED6, 0xC9CFC8, 0xFFFFFF, 0xFFFFFF, 0xB8C4D0, 0x8898B0], 16, Caps.Top);
            for (var i = 0; i < 3; i++)
                using (mesh.At(turn: i * 120))
                    mesh.Tube([new(0, .7f, -2.5f), new(0, 2.7f, 0)], .09f, 0xE8392F, sides: 4);
            mesh.Ball(new(0, 2.7f, 0), new(.28f, .28f, .28f), Neon(0xFF5A3C), 0);
        }
    });

    /// <summary>A dish that listens to the stars, and sometimes to the laundry.</summary>
    public static Prop Dish(float period) => new("radio dish", mesh => mesh
        .Cylinder(default, 1.5f, .5f, 0x9B9F94, sides: 12).Cylinder(new(0, .5f, 0), .7f, 3, Steel, .5f, 12).Box(new(0, 3.3f, 0), new(1.5f, .9f, 1), Olive))
    {
        Life = () => [Bowl.Moving().At(0, 4.7f).Swaying(Vector3.UnitY, 50, period)],
    };

    static readonly Sign Number = SignPainter.Word("18", .9f, .6f, SignColors.Green);

    public static readonly Prop Hangar = new("hangar", mesh =>
    {
        const float radius = 3.6f, back = -4.5f, front = 4.5f;
        Span<Vector2> half = stackalloc Vector2[13];
        for (var i = 0; i < half.Length; i++)
            half[i] = new(-MathF.Cos(MathF.PI * i / 12) * radius, MathF.Sin(MathF.PI * i / 12) * radius * .9f);
        mesh.Extrude(half, back, front, 0xB9C0B0, .1f, Olive);
        for (var i = 0; i < 4; i++)
            mesh.Slab(-.25f, .25f, back + 1 + i * 2.2f, back + 2.2f + i * 2.2f, radius * .9f - .05f, .16f, .1f, 0x98A270);
        using (mesh.At(z: front))
            mesh.Flat(Side.Upright(new(0, .02f, .02f), 4, 2.3f), 0x4C5442).Flat(Side.Upright(new(0, .02f, .03f), .08f, 2.3f), 0xB9C0B0);
        mesh.Board(Number, 0, 2.45f, front + .05f, 0xFFFFFF, .05f, legs: false);
    });

    /// <summary>The secret jet. No radar has ever seen it; everybody else has.</summary>
    public static readonly Prop Jet = new("jet", mesh =>
    {
        mesh.Slab(-4.4f, 4.4f, -3.6f, 3.6f, 0, .08f, .8f, 0xFFC62E).Slab(-4.15f, 4.15f, -3.35f, 3.35f, 0, .1f, .6f, 0x9098A4);
        using (mesh.At(y: .8f, pitch: -90))
            mesh.Extrude([new(0, -3), new(3.7f, 1.6f), new(2.5f, 2.4f), new(1.3f, 1.6f), new(0, 2.6f), new(-1.3f, 1.6f), new(-2.5f, 2.4f), new(-3.7f, 1.6f)],
                -.15f, .15f, Satin(0x30364C), .1f);
        mesh.Ball(new(0, .95f, .2f), new(.75f, .45f, 2.1f), Satin(0x3C4460), 1).Ball(new(0, 1.25f, 1), new(.38f, .28f, .7f), Glass(0xFF9416), 1);
    });

    public static readonly Prop Warning = RoadSigns.Billboard("NOTHING", "TO SEE HERE", SignColors.Red, SignColors.Red);

    public static readonly Prop Watchtower = new("watchtower", mesh =>
    {
        for (var i = 0; i < 4; i++)
            using (mesh.At(turn: i * 90))
                mesh.Tube([new(1.4f, 0, 1.4f), new(.9f, 7, .9f)], .12f, Steel, sides: 4)
                    .Tube([new(-1.35f, .5f, 1.35f), new(1.1f, 4, 1.1f)], .06f, Steel, sides: 3);
        mesh.Box(new(0, 4.2f, 0), new(2.7f, 1.1f, 2.7f), Olive).Box(new(0, 5.3f, 0), new(1.9f, 1.4f, 1.9f), Lamp(0xFFE2A0), 0)
            .Box(new(0, 6.7f, 0), new(3.2f, .8f, 3.2f), Olive.Shade(.8f), .05f, new(.2f, .2f)).Ball(new(0, 7.7f, 0), new(.25f), Neon(0xFF3A2E), 0);
    });

    /// <summary>People who watch the sky, and have brought supper. The visitor that they wait for stands behind their caravan.</summary>
    public static readonly Prop Believers = new("believers", mesh =>
    {
        Camp.Caravan(0x7A5BE0).AddTo(mesh, .6f, -1.6f, 10);
        Saucer.Crew.AddTo(mesh, 4.4f, -1.6f, 15, 1.1f);
        mesh.Person(Crowd.Drivers[0] with { Hat = Hat.Beanie, HatColor = 0xD9DEEA }, Move.PointUp, -1, 2, 200)
            .Person(Crowd.Drivers[7] with { Hat = Hat.Beanie, HatColor = 0xD9DEEA }, Move.Photo, .8f, 2.6f, 215);
        for (var i = 0; i < 3; i++)
            using (mesh.At(-3, 0, 2.2f, turn: i * 120))
                mesh.Tube([new(0, 0, .7f), new(0, 1.5f, 0)], .06f, 0x39404F, sides: 3);
        mesh.Tube([new(-2.4f, 1.3f, 2.2f), new(-4, 2.5f, 2.2f)], .16f, Satin(0xFFFFFF), .34f, 8);
    })
    {
        Life = () => [Camp.Fire.Standing().At(3, 0, 2.6f)],
    };

    /// <summary>Rings in a field where nothing else grows.</summary>
    public static readonly Prop CropCircle = new("crop circle", mesh =>
    {
        Finish scorch = Sign(0x58B858);
        GroundMarks.Rings(scorch, .4f, .5f, 1.7f, 3).AddTo(mesh, 0, 0);
        for (var i = 0; i < 3; i++)
            using (mesh.At(turn: i * 120 + 60))
            {
                mesh.Flat(Side.Lying(new(0, .01f, -3.6f), .3f, 1), scorch);
                GroundMarks.Rings(scorch, .35f, .7f).AddTo(mesh, 0, -4.7f);
            }
    });

    public static readonly Prop Fence = new("fence", mesh =>
    {
        for (var i = 0; i < 6; i++)
        {
            mesh.Tube([new(i * 2.4f, 0, 0), new(i * 2.4f, 2, 0), new(i * 2.4f, 2.4f, .3f)], .06f, 0x9AA094, sides: 5);
            if (i < 5)
                foreach (var y in new[] { .3f, .8f, 1.3f, 1.8f })
                    mesh.Box(new(i * 2.4f + 1.2f, y, 0), new(2.4f, .05f, .04f), 0xC9CFC8);
        }
    });
}
