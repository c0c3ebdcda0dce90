using System.Numerics;
using static Engine.Finish;

namespace Game;

/// <summary>A car that did twice the speed of sound, once. With new wheels it will do it again, in very small circles.</summary>
static class RocketCar
{
    static readonly Vector2 Lap = new(4.1f, 5.1f);

    public static readonly Prop LaidUp = new("rocket car on blocks", mesh =>
    {
        Track(mesh, 0xA8A0A8, 0xC08878, 0xE6E0DC);
        using (mesh.At(turn: 104, scale: 1.35f))
        {
            foreach (var z in new[] { -1.4f, 1.7f })
                mesh.Box(new(0, 0, z), new(1.3f, .5f, .6f), 0xB8583C);
            using (mesh.At(y: .15f, roll: 9))
                Hull(mesh, 0xA8684A, 0xC8C0B8, 0x7888A0);
        }
        Street.TirePile.AddTo(mesh, 3, 3, scale: 1.3f);
        mesh.Person(Crowd.Drivers[6] with { Hat = Hat.Helmet, HatColor = 0xE8392F }, Move.Stress, -1.4f, 2.8f, 165);
    });

    static readonly Prop Car = new("rocket car", mesh =>
    {
        Hull(mesh, Paint(0xFF3A2E), Paint(0xFFFFFF), Paint(0x2E8BFF));
        foreach (var z in new[] { -1.6f, 1.8f })
            foreach (var side in new[] { -1, 1 })
                mesh.Axle(new(side * .9f, .5f, z), .5f, .4f, 0x33343C, 10, cap: 0xFFC62E);
        using (mesh.At(0, .8f, 2.9f, pitch: -90))
            mesh.Lathe(default, [(.4f, 0), (.55f, .5f), (.3f, 1.3f), (0, 2.2f)], [Neon(0xFFE24A), Neon(0xFF8A1E), Neon(0xFF4A1E)], 7, Caps.None);
    });

    public static readonly Prop Racing = new("speedway", mesh =>
    {
        Track(mesh, 0x626675, 0xE8392F, 0xFFFFFF);
        Finish gold = Paint(0xFFB820);
        mesh.Cylinder(default, 1.5f, .5f, 0x2E8BFF, sides: 12, cap: 0xFFFFFF)
            .Lathe(new(0, .5f, 0), [(.75f, 0), (.2f, .35f), (.2f, 1), (.85f, 1.5f), (1.05f, 2.6f), (.9f, 2.6f)], [gold], 12, cap: 0xB87410);
        foreach (var side in new[] { -1, 1 })
        {
            mesh.Tube([new(side * .95f, 2.8f, 0), new(side * 1.6f, 2.7f, 0), new(side * 1.4f, 2, 0), new(side * .7f, 1.9f, 0)], .11f, gold, sides: 4);
            Street.Pennant(0xFF5A2E).AddTo(mesh, side * 5, -6, scale: .75f);
        }
        mesh.Person(3, Move.Cheer, -4.9f, 6.2f, 150).Person(10, Move.Photo, 4.8f, 6.2f, 215);
    })
    {
        Life = () =>
        [
            new Node("racer")
            {
                Car.Moving(), Fx.Trail(Color.White, .9f).Always().At(0, .3f, 3), new GroundShadow { Box = new(new(-.8f, 0, -2.6f), new(.8f, 1, 2.6f)) },
            }.Scaled(.78f).Circling(Lap, 3.4f),
        ],
    };

    static void Track(MeshBuilder mesh, Finish asphalt, Finish kerb, Finish stripe)
    {
        const int steps = 32;
        for (var i = 0; i < steps; i++)
            foreach (var (from, to, finish) in
                new[] { (-1.5f, -1.15f, i % 2 == 0 ? kerb : stripe), (-1.15f, 1.15f, asphalt), (1.15f, 1.6f, i % 2 == 0 ? kerb : stripe) })
                mesh.Quad(At(i, from), At(i, to), At(i + 1, to), At(i + 1, from), finish);

        static Vector3 At(int i, float aside) => new(MathF.Cos(i * MathF.Tau / steps) * (Lap.X + aside), .03f,
            -MathF.Sin(i * MathF.Tau / steps) * (Lap.Y + aside));
    }

    /// <summary>The body of the car, with its nose to the north.</summary>
    static void Hull(MeshBuilder mesh, Finish ends, Finish middle, Finish fin)
    {
        using (mesh.At(y: .8f, pitch: 90))
            mesh.Lathe(default, [(.5f, -2.9f), (.68f, -2.6f), (.68f, .6f), (.5f, 2), (.06f, 3.3f)], [0x39404F, ends, middle, ends], 12);
        using (mesh.At(turn: -90))
            mesh.Extrude([new(-2.8f, 1.3f), new(-1.3f, 1.3f), new(-2.5f, 2.8f), new(-3, 2.8f)], -.08f, .08f, fin);
        mesh.Box(new(0, .75f, 2.2f), new(3, .12f, .9f), fin).Ball(new(0, 1.35f, -.5f), new(.42f, .38f, .8f), Glass(0x2B5C8C), 1);
    }
}
