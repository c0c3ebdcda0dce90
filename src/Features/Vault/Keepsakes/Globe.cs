using System.Numerics;
using static System.MathF;
using static Engine.Finish;

namespace Features;

partial class Keepsakes
{
    public static readonly Trinket Globe = new("atlas-globe", (mesh, decals) =>
    {
        var world = decals.Board(5, 2.5f, canvas =>
        {
            using var sea = Shape.Box(0, 0, 500, 250);
            canvas.Fill(sea, 0x2FA8F4, 0x1466D0);
            foreach (var (land, tone) in new[]
            {
                ("M60 40 C110 20 170 30 180 60 C186 84 150 84 146 104 C144 120 120 120 112 106 C96 96 60 90 50 66 Z", 0x8CD05Cu),
                ("M140 126 C170 120 190 140 182 164 C176 190 160 214 150 216 C142 200 130 150 140 126 Z", 0x6FBF4Au),
                ("M236 40 C270 20 300 34 296 56 C290 74 250 84 240 70 Z", 0xF2C75Cu),
                ("M232 92 C270 78 310 92 306 120 C304 150 280 190 266 190 C250 176 226 130 232 92 Z", 0xE8A24Au),
                ("M310 40 C370 16 440 30 452 66 C450 100 400 116 372 108 C340 104 304 84 310 40 Z", 0x7ACB54u),
                ("M400 150 C430 138 462 150 456 176 C436 194 404 188 400 150 Z", 0xF0B64Eu),
            })
            {
                using var shape = Shape.Path(land, 8);
                canvas.Line(shape, 7, 0xFFFFFF);
                canvas.Fill(shape, tone);
            }
            using var ice = Shape.Box(0, 0, 500, 16);
            canvas.Fill(ice, 0xFFFFFF);
        });
        mesh.Lathe(new(0, -1.42f, 0), [(.72f, 0), (.74f, .1f), (.5f, .18f), (.2f, .28f), (.15f, .42f), (.2f, .5f)], [Gold, Gold, PaleGold, Gold], 28);
        using (mesh.At(roll: -20))
        {
            using (mesh.Project(p =>
            {
                var d = Vector3.Normalize(p);
                var (u, v) = (Atan2(d.X, d.Z) / PI * .5f + .5f, Acos(d.Y) / PI);
                return world.At(Math.Clamp(u, .01f, .99f), Math.Clamp(v, .02f, .98f));
            }))
                mesh.Ball(default, new(.92f), Satin(0xFFFFFF), 4);
            mesh.Tube(Form.Arc(default, 1.09f, 1.09f, -92, 92, 28), .06f, Gold, sides: 10);
            mesh.Ball(new(0, 1.1f, 0), new(.12f), PaleGold).Ball(new(0, -1.1f, 0), new(.12f), PaleGold);
        }
        mesh.Tube(Form.Arc(new(0, 0, 0), 1.3f, 1.3f, 200, 340, 24), .08f, Gold, sides: 10);
        foreach (var side in Sides)
            mesh.Ball(new(side * 1.22f, -.45f, 0), new(.13f), PaleGold);
    }, -14, 8);
}
