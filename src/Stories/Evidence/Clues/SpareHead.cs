/*
 * Models a head from one stretched ball and a lathed base, then adds eyes, mouth, cheeks and a
 * hanging label. The eyes take their depth from the head's shape, while the mouth, cheeks and
 * label use fixed numbers that have to be adjusted if the head changes.
 */
using static System.MathF;
using static Engine.Finish;

namespace Stories;

partial class Clues
{
    /// <summary>A foam head of the Friends: two eyes for the road, one for the mirror, and a smile for everybody.</summary>
    public static readonly Trinket SpareHead = new("spare head", (mesh, decals) =>
    {
        Finish foam = 0xFFC81E, shade = 0xF0A40E;
        mesh.Ball(new(0, .05f, 0), new(1.16f, 1.1f, 1), foam, 4).Lathe(new(0, -1.2f, 0), [(.66f, 0), (.74f, .06f), (.72f, .3f)], [shade], 32, Caps.Bottom, cap: 0x7A4A0A);
        foreach (var (x, y, size) in new[] { (-.42f, .16f, .3f), (.42f, .16f, .3f), (0, .68f, .25f) })
        {
            // Solves the head's ellipsoid for z: 1.35 and 1.21 are about the squares of its half
            // sizes 1.16 and 1.1, and .05 is its centre. For x = .42, y = .16 that gives about
            // .93. Max keeps Sqrt from returning NaN for an eye outside the outline.
            var z = Sqrt(Max(0, 1 - x * x / 1.35f - (y - .05f) * (y - .05f) / 1.21f));
            mesh.Ball(new(x, y, z), new(size, size * 1.1f, .16f), White, 3).Ball(new(x * .9f, y - .02f, z + .12f), new(size * .46f, size * .52f, .07f), Glass(Ink), 3)
                .Ball(new(x * .9f - .05f, y + .06f, z + .18f), new(.045f), Lamp(0xFFFFFF));
        }
        // t runs from -.95 to .95: the middle is lowest, at -.48, and the corners rise to about
        // -.37, which makes the smile.
        mesh.Tube([.. Enumerable.Range(0, 15).Select(i => (i / 14f - .5f) * 1.9f)
            .Select(t => new System.Numerics.Vector3(Sin(t) * .74f, -.22f - Cos(t) * .26f, .18f + Cos(t) * .82f))], .065f, Satin(0xC8402E), sides: 12);
        foreach (var side in Sides)
            mesh.Ball(new(side * .76f, -.16f, .62f), new(.17f, .12f, .08f), 0xFF9A5A, 3);
        // The label: one size fits all.
        mesh.Tube([new(.62f, -.96f, .34f), new(.86f, -.98f, .56f)], .02f, White);
        using (mesh.At(.98f, -1.16f, .58f, roll: -10))
        {
            mesh.Box(new(0, -.2f, -.03f), new(.62f, .4f, .03f), 0xFFFFFF, .01f);
            decals.Paint(mesh, Side.Upright(new(0, -.18f, .01f), .58f, .36f), canvas =>
            {
                canvas.Fill(Shape.Box(0, 0, 58, 36), 0xFFFFFF);
                canvas.Text("FITS", 29, 18, 15, Ink);
                canvas.Text("ALL", 29, 32, 15, 0xD8343E);
            }, fine: 4);
        }
    }, -16, 6);
}
