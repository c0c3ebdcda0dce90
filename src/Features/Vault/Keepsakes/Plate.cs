using static Engine.Finish;

namespace Features;

partial class Keepsakes
{
    public static readonly Trinket Plate = new("license-plate", (mesh, decals) =>
    {
        mesh.Slab(-1.3f, 1.3f, -.72f, .72f, 0, .1f, .16f, Steel, .03f);
        decals.Paint(mesh, new(new(-1.22f, .105f, .64f), new(1.22f, .105f, .64f), new(1.22f, .105f, -.64f), new(-1.22f, .105f, -.64f)), canvas =>
        {
            canvas.Fill(Shape.Box(0, 0, 244, 128), 0xFFF6DC, 0xFFD9A0);
            canvas.Fill(Shape.Path("M0 40 L40 16 H80 L96 30 H140 L160 10 H200 L244 36 V0 H0 Z"), 0x46B4F0, 0x8AD8FA);
            canvas.Text("NEVADA", 122, 31, 27, 0xFFFFFF);
            canvas.Text("HWY 18", 122, 100, 62, 0x1E3C8A);
            canvas.Text("LAST GAS 83 MILES", 122, 120, 15, 0xD0303A);
        }, Satin(0xFFFFFF), 1.6f);
        foreach (var x in new[] { -.95f, .95f })
            mesh.Ball(new(x, .11f, -.52f), new(.06f, .03f, .06f), Steel);
    }, -6, 62, 0);
}
