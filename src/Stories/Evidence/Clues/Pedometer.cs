/*
 * Lathes a wheel, adds treads and bolts, and fixes a small painted pedometer in front. A lathe
 * turns about the y axis, so the wheel is built lying down inside a placement pitched by -90,
 * which stands it up; bolts and pedometer come after that block and use upright coordinates.
 */
using static System.MathF;
using static Engine.Finish;

namespace Stories;

partial class Clues
{
    /// <summary>Lily's pedometer, on a very big wheel.</summary>
    public static readonly Trinket Pedometer = new("pedometer", (mesh, decals) =>
    {
        Finish rubber = 0x3A3E50, tread = 0x2A2E3E;
        using (mesh.At(pitch: -90))
        {
            mesh.Lathe(new(0, -.35f, 0), [(.8f, 0), (1.24f, .04f), (1.36f, .16f), (1.36f, .54f), (1.24f, .66f), (.8f, .7f), (.76f, .6f)], [rubber], 48, Caps.None)
                .Lathe(new(0, -.1f, 0), [(.8f, .36f), (.72f, .26f), (.3f, .2f), (.26f, .34f), (.2f, .38f)], [Steel], 36, cap: Steel);
            // Twenty blocks at 18 degrees make the full 360, so the two numbers change together.
            for (var i = 0; i < 20; i++)
                using (mesh.At(turn: i * 18))
                    mesh.Box(new(0, -.24f, 1.36f), new(.2f, .48f, .1f), tread, .03f);
        }
        // The disc's face at radius .5 is at about .13, so bolts centred at .15 are partly sunk
        // into it.
        for (var i = 0; i < 8; i++)
            mesh.Ball(new(Cos(i * Tau / 8) * .5f, Sin(i * Tau / 8) * .5f, .15f), new(.06f, .06f, .05f), Gold);
        using (mesh.At(.46f, .52f, .42f, roll: -12))
        {
            mesh.Box(new(0, -.34f, 0), new(.98f, .7f, .22f), Satin(0xFF6AA8), .1f).Ball(new(0, .38f, .02f), new(.1f, .07f, .08f), Satin(0xFFD2E4));
            decals.Paint(mesh, Side.Upright(new(0, -.2f, .12f), .74f, .38f), canvas =>
            {
                canvas.Fill(Shape.Box(0, 0, 74, 38), 0xE4F8D0, 0xB8E0A0);
                canvas.Text("11 MI", 37, 28, 24, 0x2A4A2E);
            }, fine: 3.4f);
            mesh.Tube([new(-.5f, 0, 0), new(-.8f, .1f, -.1f)], .08f, Satin(0xE8488C)).Tube([new(.5f, 0, 0), new(.76f, -.02f, -.12f)], .08f, Satin(0xE8488C));
        }
    }, -18, 6);
}
