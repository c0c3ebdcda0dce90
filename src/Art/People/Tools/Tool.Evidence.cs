using System.Numerics;
using static Engine.Finish;

namespace Art;

partial class Tool
{
    static readonly Finish Gold = Paint(0xF5AC2A), Cuffs = Paint(0x8E9CBC), Paper = Sign(0xFFFFFF);

    /// <summary>The brim of a hat, enlarged by the lens.</summary>
    static readonly Sign Brim = SignPainter.Paint(1.6f, 1.6f, canvas =>
    {
        canvas.Fill(Shape.Box(0, 0, 160, 160), 0xFFF4DC, 0xF4DCB0);
        canvas.Fill(Shape.Path("M0 22 Q80 36 160 22 V74 Q80 88 0 74 Z"), 0xFFC23C);
        for (var i = 0; i < 6; i++)
            canvas.Fill(Shape.Box(12 + i * 26, 28, 5, i % 3 == 0 ? 26 : 15), 0x1B2545);
        canvas.Fill(Shape.Path("M0 100 Q80 118 160 100 V160 H0 Z"), 0x1FA0A8, 0x14788A);
        canvas.Fill(Shape.Path("M16 56 Q32 16 78 10 L84 24 Q50 30 36 64 Z"), 0xFFFFFF);
    }, fillsScreen: true);

    static readonly Sign Form = SignPainter.Paint(2, 2.5f, canvas =>
    {
        canvas.Fill(Shape.Box(0, 0, 200, 250), 0xFFFFFF, 0xF2F4FA);
        canvas.Text("HAT?", 100, 100, 76, 0x1B2545);
        foreach (var (y, wide) in new[] { (118f, 154f), (134, 146), (150, 158) })
            canvas.Line(Shape.Path($"M{100 - wide / 2} {y} Q100 {y - 7} {100 + wide / 2} {y - 2}"), 7, 0xE0283A);
        for (var i = 0; i < 3; i++)
        {
            canvas.Line(Shape.Box(22, 172 + i * 25, 17, 17, 3), 3, 0x5A6AA8);
            canvas.Fill(Shape.Box(50, 177 + i * 25, 114 - i * 20, 8, 4), 0xA8B4D8);
        }
        canvas.Line(Shape.Path("M22 180 L28 188 L44 166"), 5, 0xE0283A);
    }, fillsScreen: true);

    /// <summary>The handle lies in the fist, the glass above it.</summary>
    static Tool Lens() => new(mesh =>
    {
        foreach (var turn in new[] { 0, 180 })
            using (mesh.At(turn: turn))
                mesh.Picture(Side.Upright(new(0, .1f, .004f), .2f, .2f), Brim.UpperLeft, Brim.LowerRight, Paper);
        mesh.Tube([.. Enumerable.Range(0, 25).Select(i => new Vector3(MathF.Cos(i * MathF.Tau / 24) * .125f, MathF.Sin(i * MathF.Tau / 24) * .125f + .2f, 0))], .025f, Gold, sides: 8)
            .Tube([new(0, .07f, 0), new(0, -.1f, 0)], .022f, Satin(0x8E3A24), .028f, 10);
    }, level: true);

    /// <summary>Turned around, so that everybody can see how serious it is.</summary>
    static Tool Clipboard() => new(mesh =>
    {
        using (mesh.At(0, .02f, -.04f, turn: 180))
            mesh.Box(new(0, -.2f, -.015f), new(.34f, .42f, .02f), Satin(0x8E5434), .01f)
                .Picture(Side.Upright(new(0, -.185f, .006f), .3f, .375f), Form.UpperLeft, Form.LowerRight, Paper)
                .Box(new(0, .18f, .005f), new(.13f, .045f, .03f), Paint(0xD5DCE8), .01f);
    }, between: true);

    /// <summary>One for each kind of offense.</summary>
    static Tool Notebook() => new(mesh =>
    {
        using (mesh.At(0, .03f, -.03f, pitch: 40))
        {
            mesh.Box(default, new(.2f, .02f, .26f), Satin(0xD8343E), .008f).Box(new(0, .018f, 0), new(.18f, .018f, .24f), 0xFFFDF4, .004f);
            for (var i = 0; i < 5; i++)
                mesh.Box(new(0, .036f, -.08f + i * .04f), new(.14f, .002f, .012f), 0x5A6AA8, 0);
        }
        mesh.Tube([new(.06f, .07f, 0), new(.13f, .22f, .04f)], .014f, Satin(0xFFC62E), sides: 8);
    }, between: true);

    /// <summary>In handcuffs, as somebody holds it who can't stop.</summary>
    static Tool WrungHat() => new(mesh =>
    {
        using (mesh.At(0, .03f, -.03f, pitch: 24, scale: .3f))
            mesh.Loft([Crumpled(0, .5f, .05f), Crumpled(.05f, .86f, .1f), Crumpled(.1f, .84f, .1f), Crumpled(.14f, .52f, .04f)], [0xD8C29C, 0xF0DDB8, 0xF0DDB8], Caps.None)
                .Loft([Crumpled(.14f, .52f, .04f), Crumpled(.26f, .5f, .04f), Crumpled(.46f, .44f, .16f), Crumpled(.54f, .3f, .2f), Crumpled(.44f, .1f, 0)],
                    [0x1E7F8C, 0xF0DDB8, 0xE4CFA8], Caps.Top, 0xCDB890);
        foreach (var side in Physique.Sides)
            mesh.Tube(
                [
                    .. Enumerable.Range(0, 15).Select(i => MathF.SinCos(i * MathF.Tau / 14))
                        .Select(turn => new Vector3(side * .17f + turn.Sin * .03f, turn.Cos * .085f, turn.Sin * .08f)),
                ],
                .022f, Cuffs, sides: 8);
        mesh.Tube([new(-.16f, -.08f, -.02f), new(-.08f, -.15f, -.06f), new(0, -.17f, -.07f), new(.08f, -.15f, -.06f), new(.16f, -.08f, -.02f)], .014f, Cuffs, sides: 6);
    }, between: true);

    static Tool Pie() => new(mesh =>
    {
        mesh.Lathe(new(0, .03f, -.03f), [(.1f, 0), (.17f, .015f), (.18f, .03f), (.16f, .03f)], [Satin(0xFFFFFF)], 18, cap: Satin(0xFFFFFF));
        using (mesh.At(0, .06f, -.03f, turn: 150))
        {
            Vector3 tip = new(0, 0, .12f), left = new(-.1f, 0, -.1f), right = new(.1f, 0, -.1f), up = new(0, .08f, 0);
            Finish filling = Satin(0xD0203A), crust = 0xE0A070;
            mesh.Quad(tip, right, right + up, tip + up, filling).Quad(left, tip, tip + up, left + up, filling).Triangle(tip + up, right + up, left + up, crust)
                .Tube([left + up, right + up], .035f, 0xE8B080, sides: 8);
        }
    }, level: true);

    static Vector3[] Crumpled(float y, float reach, float wild) => Ring.Shape(y, 24, i => reach * (1 + wild * MathF.Sin(i * 1.6f)), .66f);
}
