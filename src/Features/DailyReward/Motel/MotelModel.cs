using static Engine.Finish;
using static Features.MotelPlan;

namespace Features;

/// <summary>A motel in the morning sun. It is as long as the widest window, but only its middle has doors for the player.</summary>
static class MotelModel
{
    const int Wing = 8;
    const float HalfWidth = (Wing + .5f) * RoomWidth;

    static readonly Finish Paint = 0xFFA79C, Trim = 0xFFF6E6, Teal = Satin(0x1FB0A6), Gold = Finish.Paint(0xF5AC2A), Frame = Satin(0xFFFFFF), Doormat = 0x9A6A4A;
    static readonly Finish Green = 0x5FA548, LightGreen = 0x77BC52, Pot = Satin(0xE8603C);

    static readonly Sign Ice = SignPainter.Word("ICE", 1.5f, .7f, SignColors.Blue);

    /// <summary>What hangs in a door frame.</summary>
    public static readonly Prop ClosedDoor = Door(isDark: false), DarkDoor = Door(isDark: true);

    /// <summary>Stands where the month has no more days. Every motel has one, and it's always beside your room.</summary>
    public static readonly Prop IceMachine = new("ice machine", mesh =>
    {
        Finish body = Satin(0xE4F2FA), metal = Satin(0x9FB6CC);
        mesh.Box(new(0, 0, .5f), new(1.9f, 2.3f, .8f), body, .12f).Box(new(0, .2f, .92f), new(1.5f, .9f, .08f), metal, .05f)
            .Box(new(0, .98f, 1), new(.9f, .1f, .12f), Satin(0x4A5678), .04f).Picture(Side.Upright(new(0, 1.36f, .92f), 1.5f, .7f), Ice.UpperLeft, Ice.LowerRight, Finish.Sign(0xFFFFFF));
        foreach (var (x, y, size) in new[] { (-.5f, .42f, .13f), (-.22f, .4f, .11f), (.08f, .44f, .14f), (.4f, .4f, .12f), (-.36f, .62f, .1f), (.22f, .62f, .11f) })
            using (mesh.At(x, y, .98f, x * 60, roll: x * 40))
                mesh.Box(default, new(size * 1.7f), Glass(0xBFE8FF), .03f);
    });

    static readonly Prop[] Floors = [Floor(hasCactus: true), Floor(hasCactus: false)];

    /// <summary>All floors, and the wall below them.</summary>
    public static Node House(MotelPlan plan)
    {
        var house = new Node("house");
        if (plan.Foot > 0)
            house.Add(Wall.Standing());
        for (var i = 0; i < plan.Floors; i++)
        {
            var floor = Floors[i % 2].Standing();
            floor.Transform.LocalPosition = new(0, plan.Foot + i * FloorHeight, 0);
            house.Add(floor);
        }
        return house;
    }

    /// <summary>The booth in which Bella reads the future, which is a large tip.</summary>
    public static readonly Prop Booth = new("booth", mesh =>
    {
        Finish velvet = 0x7A3AC8, deep = 0x4A1E8E, wood = Satin(0xB5662E);
        mesh.Box(new(0, 0, -1.02f), new(10.3f, 3.24f, .1f), deep, .02f);
        foreach (var side in Physique.Sides)
            for (var i = 0; i < 6; i++)
                mesh.Lathe(new(side * (5 - i * .3f), 0, -.7f), [(.26f, 0), (.2f, 1.4f), (.27f, 3.2f)], [i % 2 == 0 ? velvet : deep], 12);
        for (var i = 0; i < 14; i++)
            mesh.Ball(new(-4.9f + i * .754f, 3.12f, -.55f), new(.4f, .3f, .2f), i % 2 == 0 ? velvet : Satin(0x9A5AE8), 2);
        // The crystal ball.
        mesh.Lathe(new(-1.15f, .94f, .1f), [(.36f, 0), (.4f, .06f), (.24f, .16f), (.3f, .24f)], [Gold], 20).Ball(new(-1.15f, 1.56f, .1f), new(.46f), Lamp(0xC8A0FF), 3)
            .Ball(new(-1.3f, 1.74f, .46f), new(.1f, .13f, .06f), Lamp(0xFFFFFF), 2);
        mesh.Box(new(0, -.36f, .05f), new(10.1f, 1.18f, .7f), wood, .08f).Box(new(0, .8f, .08f), new(10.3f, .14f, .9f), Satin(0xD88A46), .05f);
        foreach (var x in new[] { -4.4f, -3.5f, 3.5f, 4.4f })
            using (mesh.At(x, .24f, .42f))
                mesh.Extrude(Cutout.Of("M50 4 L62 38 H98 L69 59 L80 94 L50 73 L20 94 L31 59 L2 38 H38 Z", .5f), -.03f, .03f, Gold, .015f);
    });

    static readonly Prop Wall = new("wall", mesh => mesh.Box(new(0, 0, -1.5f), new(2 * HalfWidth, Lobby, 1), Paint, .05f));

    /// <summary>A white edge with a stripe, lamps between the rooms, and the rooms of other guests on both sides.</summary>
    static Prop Floor(bool hasCactus) => new("floor", mesh =>
    {
        mesh.Box(new(0, 0, -1.5f), new(2 * HalfWidth, FloorHeight, 1), Paint, 0);
        mesh.Slab(-HalfWidth, HalfWidth, -1, .1f, -.22f, .24f, .05f, Trim, .05f);
        mesh.Box(new(0, -.16f, .09f), new(2 * HalfWidth, .1f, .06f), Teal, .01f);
        for (var i = -Wing; i <= Wing; i++)
        {
            using (mesh.At(i * RoomWidth, 0, -1))
                if (Math.Abs(i) <= 1)
                    mesh.Box(new(0, 0, .02f), new(2.5f, 2.72f, .2f), Frame, .07f).Box(new(0, 0, .5f), new(1.7f, .05f, .6f), Doormat, .02f);
                else
                    Window(mesh, i % 2 == 0 == hasCactus);
            var post = (i + .5f) * RoomWidth;
            mesh.Box(new(post, 0, -.95f), new(.3f, FloorHeight - .2f, .2f), Trim, .05f)
                .Ball(new(post, 2.1f, -.68f), new(.17f, .22f, .17f), Lamp(0xFFF0B0), 1).Box(new(post, 1.78f, -.74f), new(.16f, .12f, .2f), Gold, .03f);
        }
        foreach (var side in Physique.Sides)
            using (mesh.At(side * 4.86f, 0, -.4f))
                PotPlant(mesh, hasCactus);
    });

    static void Window(MeshBuilder mesh, bool isOpen)
    {
        mesh.Box(new(0, .8f, .02f), new(2.2f, 1.6f, .2f), Frame, .05f).Box(new(0, .9f, .1f), new(1.96f, 1.4f, .08f), Glass(0x6FB8D8), .02f);
        foreach (var side in Physique.Sides)
            mesh.Box(new(side * (isOpen ? .84f : .48f), .9f, .13f), new(isOpen ? .34f : .9f, 1.4f, .06f), isOpen ? 0xFFE9A8 : 0xFF8A5C, .03f);
    }

    static void PotPlant(MeshBuilder mesh, bool isCactus)
    {
        mesh.Lathe(default, [(.2f, 0), (.27f, .4f), (.3f, .42f), (.3f, .52f), (.24f, .52f)], [Pot], 16, cap: 0x5A3A22);
        if (isCactus)
            mesh.Ball(new(0, .82f, 0), new(.25f, .36f, .25f), Green, 2).Rock(new(0, 1.2f, 0), new(.1f, .1f, .1f), 0xFF6FA0, 3, .1f, 0);
        else
            for (var i = 0; i < 9; i++)
                mesh.Tube([new(0, .5f, 0), new(MathF.Sin(i * .7f) * .22f, .95f, MathF.Cos(i * .7f) * .16f), new(MathF.Sin(i * .7f) * .42f, 1.12f - i % 3 * .14f, 0)],
                    .06f, i % 2 == 0 ? Green : LightGreen, .02f);
    }

    static Prop Door(bool isDark) => new(isDark ? "dark door" : "door", mesh =>
    {
        Finish shade = Satin(0x0F857E);
        mesh.Box(new(0, .04f, 0), new(2.08f, 2.5f, .12f), Satin(0x18A79D), .05f)
            .Box(new(0, .2f, .05f), new(1.72f, .52f, .06f), shade, .04f).Box(new(0, .86f, .05f), new(1.72f, 1.5f, .06f), isDark ? 0x0B5E5A : 0xFFF3D8, .04f)
            .Ball(new(.93f, 1.02f, .13f), new(.09f), Gold);
    });
}
