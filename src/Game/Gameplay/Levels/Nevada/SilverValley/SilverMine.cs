using System.Numerics;
using static Engine.Finish;

namespace Game;

/// <summary>Closed in 1893, one shovel short of the mother lode.</summary>
static class SilverMine
{
    static readonly Finish Wood = 0x9A6A44, DarkWood = 0x5E463C, Steel = 0x8A93A6, Rust = 0xA8583A, Silver = Paint(0xA8C0E8);
    static readonly Vector2 Loop = new(4.6f, 2.7f);
    static readonly Vector3 Yard = new(0, 0, 1.6f);

    public static readonly Prop Closed = new("closed mine", mesh =>
    {
        Hill(mesh, 0x2E2A34, DarkWood);
        foreach (var (y, roll) in new[] { (.7f, 14), (1.5f, -18), (2.1f, 6) })
            using (mesh.At(0, y, -1.5f, roll: roll))
                mesh.Box(default, new(3.4f, .36f, .12f), 0xB89468);
        Rails(mesh, 2, 9);
        Rails(mesh, 14, 21);
        using (mesh.At(2.4f, .6f, 3, turn: 50, roll: 80))
            Tub(mesh, Rust);
        Rocks.Stones(4, 0x8C8496).AddTo(mesh, -.4f, 2.4f, scale: .7f);
        mesh.Person(Crowd.Drivers[12] with { Hat = Hat.HardHat, HatColor = 0xFFC62E }, Move.Think, -3, 2, 150);
    });

    static readonly Prop Locomotive = new("mine engine", mesh =>
    {
        mesh.Box(new(0, .15f, 0), new(1.2f, .4f, 2.1f), 0x39404F, 0).Box(new(0, .5f, .55f), new(1.15f, 1.2f, .85f), Satin(0xE8392F), .1f, top: 0xFFC62E);
        using (mesh.At(0, .95f, -.4f, turn: 90))
            mesh.Axle(default, .46f, 1.2f, Satin(0x21B08A), 8, cap: 0xFFC62E);
        mesh.Cylinder(new(0, 1.3f, -.7f), .14f, .7f, 0x39404F, .3f, 6, 0);
    });

    static readonly Prop Wagon = new("mine wagon", mesh => Tub(mesh, 0xE0703A).Rock(new(0, 1.05f, 0), new(.55f, .45f, .7f), Silver, 3, .3f, 0));

    public static readonly Prop Open = new("silver mine", mesh =>
    {
        Hill(mesh, Sign(0xE08020), Wood);
        mesh.Board(SignPainter.Word("SILVER!", 3.6f, 1, SignColors.Blue), 0, 3.2f, -1.4f, 0xFFC62E, .2f, legs: false);
        Rails(mesh, 0, 28);
        foreach (var (x, y, z, size) in new[] { (0, .3f, 1.7f, 1.3f), (-1.4f, .2f, 2, .8f), (1.3f, .2f, 2.1f, .7f), (-3.4f, 2.4f, -2.9f, .7f),
            (3, 2.9f, -3.2f, .8f), (.8f, 5.4f, -4.2f, .9f) })
            mesh.Rock(new(x, y, z), new(size, size * 1.2f, size), Silver, (int)(size * 10), .3f, 0);
        mesh.Person(Crowd.Drivers[12] with { Hat = Hat.HardHat, HatColor = 0xFFC62E }, Move.Cheer, -2.5f, 1.2f, 165);
    })
    {
        Life = () =>
        [
            new Node("engine") { Locomotive.Moving(), new GroundShadow(), Fx.Smoke(Color.White, .8f).Always().At(0, 2, -.7f) }.At(0, .1f, Yard.Z).Circling(Loop, 9),
            .. Enumerable.Range(1, 3).Select(i =>
                new Node("wagon") { Wagon.Moving(), new GroundShadow() }.At(0, .1f, Yard.Z).Circling(Loop, 9, i * 35)),
            Fx.Glitter(new(4, 1.5f, 2)).Always().At(0, 1.4f, 2),
        ],
    };

    /// <summary>The rock with the way into it.</summary>
    static void Hill(MeshBuilder mesh, Finish inside, Finish beams)
    {
        Landmarks.Pond(0xA08868).AddTo(mesh, 0, 1, 0, 1.3f);
        mesh.Rock(new(0, 1, -5), new(4.2f, 5, 3.2f), 0x7C809C, 3, .16f).Rock(new(-3.6f, .4f, -4), new(2.4f, 2.8f, 2.1f), 0x9498B0, 5, .2f)
            .Rock(new(3.5f, .4f, -4.2f), new(2.5f, 3.2f, 2.2f), 0x686C8C, 8, .2f);
        mesh.Box(new(0, 0, -2.6f), new(2.6f, 2.7f, 1.8f), DarkWood, 0).Flat(Side.Upright(new(0, 0, -1.68f), 2.4f, 2.6f), inside)
            .Box(new(0, 2.6f, -1.8f), new(3.7f, .45f, .6f), beams);
        foreach (var side in new[] { -1, 1 })
            mesh.Box(new(side * 1.4f, 0, -1.8f), new(.45f, 2.6f, .5f), beams);
    }

    /// <summary>A stretch of the loop, by its sleepers.</summary>
    static void Rails(MeshBuilder mesh, int from, int to)
    {
        for (var i = from; i < to; i++)
        {
            mesh.Quad(At(i, -.75f, .06f), At(i, .75f, .06f), At(i + .4f, .75f, .06f), At(i + .4f, -.75f, .06f), DarkWood);
            foreach (var rail in new[] { -.52f, .38f })
                mesh.Quad(At(i, rail, .1f), At(i, rail + .14f, .1f), At(i + 1, rail + .14f, .1f), At(i + 1, rail, .1f), Steel.Shade(1.3f));
        }

        static Vector3 At(float i, float aside, float y) => Yard + new Vector3(MathF.Cos(i * MathF.Tau / 28) * (Loop.X + aside), y,
            -MathF.Sin(i * MathF.Tau / 28) * (Loop.Y + aside));
    }

    static MeshBuilder Tub(MeshBuilder mesh, Finish finish) => mesh
        .Box(new(0, .25f, 0), new(1, .8f, 1.3f), finish, .06f, new(1.25f, 1.2f), 0x39404F)
        .Axle(new(0, .2f, -.4f), .22f, 1.1f, 0x39404F, 6, 0).Axle(new(0, .2f, .4f), .22f, 1.1f, 0x39404F, 6, 0);
}
