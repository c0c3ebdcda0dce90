using System.Numerics;
using static Engine.Finish;

namespace Art;

/// <summary>Who has had the night shift: a cactus, a mop or a scarecrow.</summary>
public static class NightWatch
{
    static readonly Finish Green = Satin(0x4E9C58), Red = Satin(0xD83A32), Straw = Satin(0xF2C45A), Wood = Satin(0xB8743C);

    /// <summary>A cactus in a pot. He didn't leave his post once.</summary>
    public static readonly Prop Dale = Cactus(Badge("DALE", "NIGHT SHIFT"));

    /// <summary>The same cactus, off duty. He has never been anywhere.</summary>
    public static readonly Prop DaleOnVacation = Cactus(Badge("DALE", "ON VACATION"));

    static readonly Prop Mop = Watch("mop", Badge("MOP", "NIGHT SHIFT"), mesh =>
    {
        mesh.Lathe(default, [(.44f, 0), (.54f, .6f), (.58f, .6f), (.58f, .68f), (.5f, .68f)], [Satin(0x2E8BFF)], 28, Caps.Top, cap: 0x9FDCF4)
            .Tube([new(0, .5f, -.06f), new(0, 1.5f, -.06f)], .07f, Wood, sides: 10);
        for (var i = 0; i < 18; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 18);
            mesh.Tube([new(cos * .1f, 2, sin * .1f), new(cos * .36f, 1.86f, sin * .34f), new(cos * .44f, 1.34f + i % 3 * .06f, sin * .4f)], .09f, Satin(0xFFF3DC), .07f, 8);
        }
        Cap(mesh, 1.94f);
    });

    static readonly Prop Scarecrow = Watch("scarecrow", Badge("HANK", "NIGHT SHIFT"), mesh =>
    {
        mesh.Box(new(0, .44f, 0), new(.8f, .72f, .5f), Satin(0x3E6BD8), .14f).Tube([new(-.86f, 1.02f, 0), new(.86f, 1.02f, 0)], .13f, Satin(0x3E6BD8), sides: 10)
            .Tube([new(0, 0, 0), new(0, 1.3f, 0)], .07f, Wood, sides: 8).Ball(new(0, 1.56f, 0), new(.36f, .38f, .34f), Satin(0xE8C88A), 3)
            .Lathe(new(0, 1.78f, 0), [(.66f, 0), (.62f, .04f), (.34f, .08f), (.28f, .36f), (.1f, .42f)], [Straw], 28);
        foreach (var side in Physique.Sides)
        {
            mesh.Ball(new(side * .13f, 1.62f, .31f), new(.05f), Satin(0x2A2035), 2);
            for (var i = 0; i < 4; i++)
                mesh.Tube([new(side * .84f, 1.02f, 0), new(side * (1.08f + i % 2 * .08f), .9f + i * .08f, (i - 1.5f) * .07f)], .03f, Straw, .01f, 5);
        }
    });

    static readonly Prop[] Team = [Dale, Mop, Scarecrow];

    /// <summary>Somebody else each night.</summary>
    public static Prop Of(int day) => Team[day % Team.Length];

    static Prop Cactus(Sign badge) => Watch("Dale", badge, mesh =>
    {
        mesh.Lathe(default, [(.34f, 0), (.46f, .52f), (.52f, .52f), (.52f, .64f), (.44f, .64f)], [Satin(0xD8703E)], 28, Caps.Top, cap: 0x5A3A28)
            .Loft([Ribs(.6f, .3f), Ribs(.9f, .36f), Ribs(1.6f, .36f), Ribs(1.85f, .28f), Ribs(1.95f, .12f)], [Green], Caps.Top)
            .Tube([new(.3f, 1.1f, 0), new(.58f, 1.12f, 0), new(.68f, 1.3f, 0), new(.68f, 1.52f, 0)], .13f, Green, .11f, 12).Ball(new(.68f, 1.54f, 0), new(.11f), Green, 2)
            .Tube([new(-.3f, .98f, 0), new(-.54f, 1, 0), new(-.62f, 1.16f, 0), new(-.62f, 1.3f, 0)], .12f, Green, .1f, 12).Ball(new(-.62f, 1.32f, 0), new(.1f), Green, 2);
        Cap(mesh, 1.8f);

        static Vector3[] Ribs(float y, float reach) => Ring.Star(y, reach, reach * .86f, 20);
    });

    /// <summary>Turned a little towards the light, and with a badge that makes it official.</summary>
    static Prop Watch(string name, Sign badge, Action<MeshBuilder> build) => new(name, mesh =>
    {
        using (mesh.At(0, 0, 0, 8, .96f))
        {
            build(mesh);
            using (mesh.At(0, 1.02f, .44f, roll: 4))
                mesh.Box(default, new(.86f, .43f, .03f), Satin(0xFFFFFF), .01f)
                    .Picture(Side.Upright(new(0, .01f, .02f), .84f, .41f), badge.UpperLeft, badge.LowerRight, Sign(0xFFFFFF));
        }
    }) { IsCloseUp = true };

    static void Cap(MeshBuilder mesh, float y)
    {
        using (mesh.At(0, y, 0, roll: -7))
            mesh.Lathe(default, [(.4f, 0), (.42f, .12f), (.34f, .3f), (.12f, .38f)], [Red], 28, Caps.Top).Box(new(0, 0, .42f), new(.56f, .05f, .44f), Red, .02f)
                .Ball(new(0, .39f, 0), new(.05f), Satin(0xFFFFFF), 2);
    }

    static Sign Badge(string name, string duty) => SignPainter.Paint(.9f, .44f, canvas =>
    {
        canvas.Fill(Shape.Box(0, 0, 90, 44), 0xFFFFFF, 0xF6EAD0);
        canvas.Fill(Shape.Box(0, 0, 90, 9), 0xE8392F);
        canvas.Text(name, 45, 29, 19, 0x1B2545);
        canvas.Text(duty, 45, 41, 12.5f, 0xA8442A);
    }, fillsScreen: true);
}
