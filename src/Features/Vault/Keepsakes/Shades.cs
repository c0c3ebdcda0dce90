using static Engine.Finish;

namespace Features;

partial class Keepsakes
{
    public static readonly Trinket Shades = new("mirrored-shades", (mesh, decals) =>
    {
        var mirror = decals.Board(2, 2, canvas =>
        {
            canvas.Fill(Shape.Box(0, 0, 200, 200), 0x4A3FC8, 0xFF7A5A);
            canvas.Fill(Shape.Box(0, 60, 200, 70), 0xF25A9A, 0xFFB45A);
            canvas.Fill(Shape.Circle(110, 122, 34), 0xFFF0A0, 0xFFC04A);
            canvas.Fill(Shape.Path("M0 130 L40 104 L70 126 L120 126 L150 98 L200 130 V200 H0 Z"), 0x5A2A6A, 0x2A1848);
            canvas.Fill(Shape.Path("M84 200 L106 130 H112 L140 200 Z"), 0xC8B8E8);
            canvas.Fill(Shape.Path("M20 0 H60 L10 90 H0 V40 Z"), 0xFFFFFF, .5f);
        });
        foreach (var side in Sides)
            using (mesh.At(side * .64f, 0, 0, turn: side * 8))
            {
                var lens = Cutout.Of("M8 20 C30 10 80 10 94 22 C98 56 84 92 52 92 C20 92 2 60 8 20 Z", 1.16f).Select(p => p with { X = p.X * side })
                    .ToArray();
                mesh.Extrude(lens, -.03f, .05f, Gold, .02f);
                var glass = lens.Select(p => p * .88f).ToArray();
                using (mesh.Project(p => mirror.At(Math.Clamp(p.X / 1.2f + .5f, .02f, .98f), Math.Clamp(.5f - p.Y / 1.2f, .02f, .98f))))
                    mesh.Extrude(glass, .0f, .1f, Paint(0xFFFFFF), .04f);
                mesh.Tube([new(side * .55f, .36f, 0), new(side * .64f, .36f, -.25f), new(side * .62f, .34f, -1.1f), new(side * .58f, .1f, -1.4f)],
                    .045f, Gold, sides: 8);
            }
        mesh.Tube([new(-.16f, .3f, .02f), new(0, .36f, .06f), new(.16f, .3f, .02f)], .05f, Gold, sides: 8)
            .Tube([new(-.3f, .44f, .02f), new(.3f, .44f, .02f)], .04f, Gold, sides: 8);
    }, -24, 10, 6);
}
