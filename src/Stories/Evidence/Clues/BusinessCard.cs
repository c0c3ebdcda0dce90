using static Engine.Finish;

namespace Stories;

partial class Clues
{
    /// <summary>Sabrina's card, in a small cloud of scent.</summary>
    public static readonly Trinket BusinessCard = new("business card", (mesh, decals) =>
    {
        foreach (var (x, y, size) in new[] { (-.95f, .5f, .5f), (-.4f, .8f, .62f), (.3f, .86f, .56f), (.95f, .56f, .46f), (-1.2f, 0, .36f), (1.2f, .06f, .34f) })
            mesh.Ball(new(x, y, -.3f), new(size, size * .86f, size * .5f), Satin(0xFFB8D8), 3);
        using (mesh.At(0, -.1f, 0, roll: -8))
        {
            mesh.Box(new(0, -.74f, -.04f), new(2.4f, 1.46f, .07f), 0xFFF3D8, .03f);
            decals.Paint(mesh, Side.Upright(new(0, -.7f, .04f), 2.34f, 1.4f), canvas =>
            {
                canvas.Fill(Shape.Box(0, 0, 234, 140), 0x16B078, 0x0A7C54);
                canvas.Line(Shape.Box(8, 8, 218, 124, 9), 4, 0xFFD27A);
                canvas.Text("SABRINA", 117, 68, 41, 0xFFF3D8);
                canvas.Text("SELLS IT", 117, 109, 30, 0xFFD27A);
            });
        }
    }, 0, 4);
}
