using System.Numerics;
using static Engine.Finish;

namespace Stories;

partial class Clues
{
    /// <summary>A piece of the yellow pipe that whistles.</summary>
    public static readonly Trinket WhistlingPipe = new("whistling pipe", mesh =>
    {
        Finish pipe = Satin(0xFFC01E), rim = Satin(0xE8920E);
        Vector3[] way = [new(-1.5f, -.8f, 0), new(-.3f, -.8f, 0), .. Enumerable.Range(1, 9).Select(i => i * MathF.PI / 18)
            .Select(t => new Vector3(-.3f + .55f * MathF.Sin(t), -.25f - .55f * MathF.Cos(t), 0)),
            new(.25f, .1f, 0)];
        mesh.Tube(way, .34f, pipe, sides: 24);
        using (mesh.At(-.72f, -.8f, 0, roll: 90))
            mesh.Cylinder(new(0, -.1f, 0), .43f, .2f, rim, sides: 28);
        mesh.Lathe(new(.25f, .02f, 0), [(.42f, 0), (.44f, .06f), (.44f, .26f), (.36f, .3f), (.3f, .1f)], [rim], 28, cap: 0x5A2E08);
        for (var i = 0; i < 6; i++)
            using (mesh.At(-.72f, -.8f, 0, pitch: i * 60))
                mesh.Ball(new(0, 0, .44f), new(.06f, .06f, .03f), Gold);
        Note(-.02f, .66f, .12f, 10, .78f, 0x2E9CF0);
        Note(.74f, 1.12f, 0, -14, .6f, 0xF25A8C);

        void Note(float x, float y, float z, float roll, float scale, int color)
        {
            using (mesh.At(x, y, z, roll: roll, scale: scale))
                mesh.Ball(new(0, 0, 0), new(.26f, .19f, .12f), Satin(color), 3).Tube([new(.22f, .04f, 0), new(.22f, .86f, 0)], .055f, Satin(color), sides: 10)
                    .Tube([new(.22f, .86f, 0), new(.46f, .7f, 0), new(.5f, .42f, 0)], .08f, Satin(color), .03f, 10);
        }
    }, -16, 10);
}
