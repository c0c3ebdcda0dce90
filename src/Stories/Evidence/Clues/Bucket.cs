using static System.MathF;
using static Engine.Finish;

namespace Stories;

partial class Clues
{
    /// <summary>Dusty's oil in a bucket, on which June has put a price.</summary>
    public static readonly Trinket Bucket = new("bucket", (mesh, decals) =>
    {
        Finish oil = Satin(0x1E1826), zinc = Satin(0xB4C0D4);
        mesh.Lathe(new(0, -1, 0), [(.62f, 0), (.7f, .06f), (.94f, 1.44f), (1, 1.48f), (1, 1.56f), (.92f, 1.56f), (.9f, 1.46f)], [Steel, zinc, Steel], 40, cap: oil);
        foreach (var y in new[] { -.66f, .2f })
            mesh.Tube([.. Circle(0, 0, 0, .71f + (y + .94f) * .175f, .71f + (y + .94f) * .175f).Select(point => new System.Numerics.Vector3(point.X, y, point.Y))], .035f, zinc);
        mesh.Lathe(new(0, .44f, 0), [(.92f, 0), (.7f, .07f), (.1f, .1f)], [oil], 36, cap: oil).Ball(new(-.3f, .55f, .3f), new(.2f, .02f, .07f), Satin(0x7A6A9A), 3);
        // Some of the oil runs over.
        foreach (var (x, length) in new[] { (-.62f, .66f), (-.36f, .36f), (.7f, .48f) })
        {
            var z = Sqrt(1.02f - x * x);
            mesh.Tube([new(x * .9f, .55f, z * .9f), new(x, .54f, z + .03f), new(x * .97f, .5f - length, z - .04f)], .09f, oil, .07f, 12)
                .Ball(new(x * .97f, .48f - length, z - .03f), new(.1f, .13f, .08f), oil, 3);
        }
        mesh.Tube([.. Enumerable.Range(0, 17).Select(i => i * PI / 16).Select(t => new System.Numerics.Vector3(Cos(t) * 1.02f, .5f + Sin(t) * .74f, -.1f - Sin(t) * .3f))], .045f, Steel, sides: 10);
        using (mesh.At(.16f, -.38f, .95f, pitch: -9, roll: -8))
        {
            mesh.Box(new(0, -.34f, -.03f), new(.96f, .62f, .05f), 0xFFFFFF, .02f);
            decals.Paint(mesh, Side.Upright(new(0, -.31f, .01f), .9f, .56f), canvas =>
            {
                canvas.Fill(Shape.Box(0, 0, 90, 56), 0xFFE04A, 0xFFB020);
                canvas.Text("$83", 45, 43, 41, 0xC01E34);
            }, fine: 3);
        }
    }, -10, 16);
}
