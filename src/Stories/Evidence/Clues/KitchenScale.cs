/*
 * Lathes a stand with a painted dial and sets a tilted beam on it, whose two pans are placed
 * inside the beam's own placement and so move with it.
 */
using static Engine.Finish;

namespace Stories;

partial class Clues
{
    /// <summary>Two hats, one of them four ounces lower.</summary>
    public static readonly Trinket KitchenScale = new("kitchen scale", (mesh, decals) =>
    {
        Finish enamel = Satin(0xF25A6A);
        mesh.Lathe(new(0, -1.35f, 0), [(.78f, 0), (.8f, .1f), (.4f, .26f), (.16f, .4f), (.13f, 1.6f)], [enamel, enamel, enamel, Gold], 32);
        decals.Dial(mesh, new(0, -.62f, .22f), .36f, canvas =>
        {
            canvas.Fill(Shape.Circle(36, 36, 37), 0xFFF9EA);
            canvas.Line(Shape.Circle(36, 36, 33), 4, 0xF0A030);
            canvas.Text("+4", 36, 40, 27, 0xD8343E);
            canvas.Text("OZ", 36, 56, 15, Ink);
        });
        using (mesh.At(0, .3f, 0, roll: -11))
        {
            mesh.Box(new(0, -.08f, 0), new(2.5f, .16f, .2f), Gold, .05f).Ball(default, new(.17f, .17f, .2f), enamel, 3);
            // The beam is rolled by -11 and each pan by 11, so the pans stay level while one sits
            // about 2 x 1.18 x sin 11° = .45 below the other.
            foreach (var side in Sides)
                using (mesh.At(side * 1.18f, .1f, 0, roll: 11))
                {
                    mesh.Cylinder(default, .06f, .12f, Gold).Lathe(new(0, .1f, 0), [(.3f, 0), (.74f, .1f), (.78f, .17f), (.7f, .14f)], [Steel], 32, cap: Steel);
                    using (mesh.At(0, -.02f, 0, turn: side * 12, scale: .82f))
                        mesh.Hat(side > 0 ? 0xEBD9B4 : 0xFFF0D0);
                }
        }
    }, -10, 10);
}
