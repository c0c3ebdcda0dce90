using System.Numerics;
using static Engine.Finish;

namespace Features;

partial class Keepsakes
{
    public static readonly Trinket Jersey = new("bikers-jersey", (mesh, decals) =>
    {
        Vector3[] Level(float y, float w, float d) => Ring.Rectangle(y, -w, w, -d, d, d * .96f, 7);
        Finish cloth = Satin(0xF2B01E), trim = Satin(0x2E3244);
        mesh.Loft([Level(-1.15f, .8f, .3f), Level(-1.05f, .82f, .33f), Level(-.3f, .8f, .35f), Level(.35f, .86f, .35f), Level(.68f, .8f, .3f),
            Level(.86f, .44f, .22f), Level(.94f, .3f, .18f)], [trim, cloth], Caps.Both, cap: 0x5A3A14);
        foreach (var side in Sides)
            mesh.Tube([new(side * .7f, .5f, 0), new(side * 1.14f, .24f, .04f), new(side * 1.36f, -.06f, .1f)], .3f, cloth, .27f, 18)
                .Tube([new(side * 1.34f, -.03f, .095f), new(side * 1.42f, -.15f, .12f)], .29f, trim, sides: 18);
        mesh.Tube(Form.Arc(new(0, .95f, 0), .29f, 0, 0, 360, 24)
            .Select(p => new Vector3(p.X, .93f, MathF.Sqrt(MathF.Max(0, .084f - p.X * p.X)) * .62f)).Take(13).ToArray(), .06f, trim, sides: 8);
        decals.Paint(mesh, Side.Upright(new(0, -.72f, .365f), 1.04f, .98f), canvas =>
        {
            canvas.Fill(Shape.Box(0, 0, 104, 98), 0xF2B01E);
            canvas.Embossed("18", 52, 82, 88, 0xFFFFFF, 0x2E3244, 6);
        }, Satin(0xFFFFFF));
    }, -14, 6);
}
