using static Engine.Finish;

namespace Stories;

/// <summary>One of the barrels of syrup that Victor sent. June has kept them.</summary>
static class SyrupBarrel
{
    static readonly Sign Label = SignPainter.Paint(2.6f, 1.5f, canvas =>
    {
        canvas.Clear(SignPainter.Ink(Color.Hex(0xFFF4DC)));
        SignPainter.Text(canvas, "NEIGHBORLY GIFTS", 130, 75, 236, 100, SignColors.Red with { Letters = Color.Hex(0xC8202A) });
    }, fillsScreen: true);

    /// <summary>Placed for somebody who carries it before him.</summary>
    public static Mesh Mesh => field ??= Build();

    static Mesh Build()
    {
        Finish wood = Satin(0xB8743A), hoop = Satin(0xF5AC2A);
        var mesh = new MeshBuilder { CloseUp = true };
        mesh.Lathe(new(0, -.22f, -.1f), [(.19f, 0), (.24f, .1f), (.255f, .24f), (.24f, .38f), (.19f, .48f)], [wood], 18, Caps.Both, cap: wood.Shade(.8f), smoothing: 40);
        foreach (var (y, radius) in new[] { (-.13f, .243f), (.15f, .243f) })
            mesh.Cylinder(new(0, y, -.1f), radius, .035f, hoop, sides: 18);
        foreach (var turn in new[] { 90, 180, 270 })
            using (mesh.At(0, 0, -.1f, turn: turn))
                mesh.Picture(Engine.Side.Upright(new(0, -.06f, .262f), .3f, .173f), Label.UpperLeft, Label.LowerRight, Finish.Sign(0xFFFFFF));
        return mesh.Build("syrup barrel");
    }
}
