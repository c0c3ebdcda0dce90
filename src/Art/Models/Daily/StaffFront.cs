using System.Numerics;
using static Engine.Finish;

namespace Art;

/// <summary>The front of a business, with a window for each who works there.</summary>
public static class StaffFront
{
    const float Width = 2.24f;

    /// <summary>Takes the colour of the business.</summary>
    static readonly Finish Wall = Satin(0xFFFFFF) with { Tinted = true };

    static readonly Finish Cream = Satin(0xFFF3DC);

    /// <summary>With one, two and three windows. No business has more staff.</summary>
    static readonly Prop[] Fronts = [Front(1), Front(2), Front(3)];

    static readonly Sign Slats = SignPainter.Paint(2.2f, 2, canvas =>
    {
        for (var i = 0; i < 10; i++)
            canvas.Fill(Shape.Box(0, i * 20, 220, 20), 0x9AA6C6, 0x626F96);
    }, fillsScreen: true);

    /// <summary>Closes a window. Pulled up, it is hidden behind the sign.</summary>
    public static readonly Prop Shutter = new("shutter", mesh => mesh
        .Box(new(0, .1f, 0), new(2.06f, 2.4f, .1f), Satin(0x7E8CB0), .02f)
        .Picture(Side.Upright(new(0, .12f, .06f), 2, 2.36f), Slats.UpperLeft, Slats.LowerRight, Satin(0xFFFFFF))
        .Box(new(0, .12f, .12f), new(.6f, .1f, .1f), Satin(0x2E2A4E), .03f)) { IsCloseUp = true };

    /// <summary>On the counter, for those who are in a hurry.</summary>
    public static readonly Prop Bell = new("bell", mesh => mesh
        .Cylinder(default, .2f, .05f, Satin(0x2E2A4E), sides: 24)
        .Lathe(new(0, .05f, 0), [(.19f, 0), (.17f, .08f), (.08f, .15f), (.03f, .16f)], [Polished(0xF5B83A)], 24)
        .Ball(new(0, .24f, 0), new(.04f), Polished(0xF5B83A), 2)) { IsCloseUp = true };

    /// <summary>The middle of the sign above the awning.</summary>
    public static readonly Vector3 Sign = new(0, 4.18f, .72f);

    /// <summary>The middle of a window's sill.</summary>
    public static Vector3 Sill(int window, int of) => new((window - (of - 1) / 2f) * Width, 0, -.5f);

    /// <summary>The front with one to three windows.</summary>
    public static Prop Of(int windows) => Fronts[windows - 1];

    /// <summary>Wide enough for any picture.</summary>
    static Prop Front(int windows) => new("staff front", mesh =>
    {
        var chrome = Polished(0xDDE6F4);
        int[] jars = [0xE8392F, 0xFFC62E, 0x2E8BFF, 0xFFF1DC, 0xFF7A2E, 0x7A5BE0];
        mesh.Box(new(0, -1, -2.6f), new(9, 6, .2f), Satin(0x3FB0A8), 0);
        for (var window = 0; window < windows; window++)
        {
            var x = Sill(window, windows).X;
            mesh.Box(new(x, 1.5f, -2.3f), new(2.1f, .08f, .5f), Satin(0xB8743C), .02f);
            for (var i = 0; i < 5; i++)
                mesh.Cylinder(new(x - .8f + i * .4f, 1.58f, -2.3f), .14f, .36f + i % 3 * .1f, Satin(jars[(i + window) % jars.Length]), sides: 16);
        }
        for (var post = 0; post <= windows; post++)
            mesh.Box(new((post - windows / 2f) * Width, 0, -.5f), new(.24f, 3.1f, .7f), Cream, .06f);
        // The wall goes on to both sides, with a lamp for whoever comes at night.
        var end = windows * Width / 2;
        foreach (var side in Physique.Sides)
        {
            mesh.Box(new(side * (end + 5.1f), -1, -.56f), new(10, 5, .5f), Wall.Shade(.94f), .03f);
            for (var lamp = 0; lamp < 3; lamp++)
                mesh.Box(new(side * (end + .9f + lamp * 2), 1.5f, -.2f), new(.12f, .12f, .3f), Satin(0x2E2A4E), .03f)
                    .Ball(new(side * (end + .9f + lamp * 2), 1.5f, .06f), new(.2f, .24f, .2f), Lamp(0xFFF0B0), 3);
        }
        mesh.Box(new(0, -4, .1f), new(30, 4, 1.1f), Wall, .05f).Box(new(0, -.04f, .16f), new(30, .16f, 1.4f), chrome, .06f)
            .Box(new(0, 2.82f, -.1f), new(30, 6, 1.3f), Wall, .06f);
        // In a wide window one sees more of it: the sign above, and seats below.
        mesh.Box(new(0, 3.72f, .55f), new(6.2f, .92f, .12f), Cream, .06f).Box(new(0, 3.78f, .62f), new(6.08f, .8f, .1f), Wall.Shade(.72f), .04f)
            .Box(new(0, -5.28f, 1.6f), new(30, 3, 4), Satin(0xD8CFC2), .04f);
        for (var board = 0; board < 60; board++)
            mesh.Box(new(board * .5f - 14.75f, -2.3f, .64f), new(.44f, 1.24f, .1f), Wall.Shade(.88f), .04f);
        for (var seat = -4; seat <= 4; seat++)
            mesh.Cylinder(new(seat * 1.5f, -2.3f, 1.5f), .3f, .06f, chrome, sides: 24).Cylinder(new(seat * 1.5f, -2.3f, 1.5f), .07f, .5f, chrome, sides: 12)
                .Cylinder(new(seat * 1.5f, -1.84f, 1.5f), .42f, .08f, chrome, sides: 28).Cylinder(new(seat * 1.5f, -1.78f, 1.5f), .42f, .15f, Cream, sides: 28, bevel: .06f);
        for (var i = 0; i < 60; i++)
            mesh.Ball(new(i * .48f - 14.16f, 2.94f, .6f), new(.075f), Lamp(0xFFF0B0), 2);
    }) { IsCloseUp = true };

    /// <summary>The awning, which rolls out from its upper edge.</summary>
    public static readonly Prop Awning = new("awning", mesh =>
    {
        for (var i = 0; i < 66; i++)
            mesh.Box(new((i - 32.5f) * .45f, -.44f, 0), new(.45f, .44f, .14f), i % 2 == 0 ? Wall : Cream, .05f);
    }) { IsCloseUp = true };
}
