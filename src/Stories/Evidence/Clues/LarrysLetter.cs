/*
 * Builds a parachute dome from quads, runs six cords from its rim and hangs a painted letter
 * beneath. The local function At gives the points of the dome to quads and cords alike, so the
 * cords stay on the rim if the dome changes; mesh.At is a placement instead.
 */
using System.Numerics;
using static System.MathF;
using static Engine.Finish;

namespace Stories;

partial class Clues
{
    /// <summary>A letter on a tiny parachute.</summary>
    public static readonly Trinket LarrysLetter = new("larry's letter", (mesh, decals) =>
    {
        const int panels = 12;
        int[] tones = [0xF2503E, 0xFFF6E6, 0x2E9CF0, 0xFFF6E6];
        // Each patch is laid twice with its corners in opposite order, which gives the dome a
        // coloured outside and a darker inside.
        for (var i = 0; i < panels; i++)
            using (mesh.Soft(30))
                for (var ring = 0; ring < 6; ring++)
                    mesh.Quad(At(i, ring), At(i + 1, ring), At(i + 1, ring + 1), At(i, ring + 1), Satin(tones[i % 4]))
                        .Quad(At(i, ring + 1), At(i + 1, ring + 1), At(i + 1, ring), At(i, ring), Satin(0x8A4A5A));
        foreach (var i in new[] { 0, 2, 4, 6, 8, 10 })
            mesh.Tube([At(i, 0), new(i is 2 or 4 ? .62f : i is 8 or 10 ? -.62f : 0, -.5f, .04f)], .014f, 0xFFF6E6, sides: 5);
        using (mesh.At(0, -.92f, .06f, roll: -5))
        {
            mesh.Box(new(0, -.48f, -.04f), new(1.5f, .96f, .08f), 0xFFFFFF, .02f);
            decals.Paint(mesh, Side.Upright(new(0, -.46f, .01f), 1.46f, .92f), canvas =>
            {
                canvas.Fill(Shape.Box(0, 0, 146, 92), 0xFFFDF4, 0xFFF0D4);
                canvas.Line(Shape.Box(3, 3, 140, 86, 3), 6, 0xE8392F, 13, 13);
                canvas.Text("JUNE", 58, 48, 30, Ink);
                canvas.Text("DOWN THERE", 62, 70, 16, 0x6A7AA8);
                canvas.Fill(Shape.Box(108, 12, 26, 32, 3), 0x2E9CF0);
                canvas.Fill(Shape.Circle(121, 25, 8), 0xFFC83A);
                canvas.Fill(Shape.Box(118, 34, 6, 6, 1), 0xFFFFFF);
            }, fine: 3);
        }

        static Vector3 At(int i, int ring)
        {
            // Panels turn by 30 degrees and rings climb by 15. At(12, ring) falls on At(0, ring)
            // and closes the circle; at ring 6 the cosine is 0, so the panels meet in one point,
            // 1.28 high.
            var (turn, up) = (i * Tau / panels, ring / 6f * PI / 2);
            return new(Sin(turn) * Cos(up) * 1.15f, .42f + Sin(up) * .86f, Cos(turn) * Cos(up) * 1.15f);
        }
    }, -12, 6);
}
