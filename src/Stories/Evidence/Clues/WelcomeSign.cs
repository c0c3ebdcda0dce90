using static Engine.Finish;

namespace Stories;

partial class Clues
{
    /// <summary>A sign that welcomes June's hat.</summary>
    public static readonly Trinket WelcomeSign = new("welcome sign", (mesh, decals) =>
    {
        Finish wood = Satin(0xB8743E), dark = Satin(0x8A5428);
        foreach (var side in Sides)
            mesh.Cylinder(new(side * .85f, -1.4f, -.1f), .1f, 2.5f, dark, sides: 12);
        mesh.Box(new(0, -.45f, 0), new(2.5f, 1.35f, .14f), wood, .05f);
        decals.Paint(mesh, Side.Upright(new(0, -.37f, .08f), 2.34f, 1.2f), canvas =>
        {
            canvas.Fill(Shape.Box(0, 0, 234, 120), 0xFFE27A, 0xFFC02E);
            canvas.Line(Shape.Box(7, 7, 220, 106, 10), 4.5f, 0xFFFFFF);
            canvas.Text("HELLO,", 117, 51, 38, 0x8A3E04);
            canvas.Text("HAT!", 117, 103, 53, 0xD8343E);
        }, fine: 2.4f);
        // The garland around it.
        mesh.Tube([.. Enumerable.Range(0, 13).Select(i => i / 12f).Select(t => new System.Numerics.Vector3((t - .5f) * 2.5f, 1.06f - .16f * 4 * t * (1 - t), .12f))], .035f, Satin(0x2FA868));
        for (var i = 0; i < 7; i++)
        {
            var t = (i + .5f) / 7;
            var (x, y) = ((t - .5f) * 2.5f, 1.06f - .16f * 4 * t * (1 - t));
            for (var leaf = 0; leaf < 5; leaf++)
                mesh.Ball(new(x + MathF.Sin(leaf * MathF.Tau / 5) * .09f, y + MathF.Cos(leaf * MathF.Tau / 5) * .09f, .16f), new(.07f, .07f, .04f), Satin(i % 2 == 0 ? 0xFF8AB4 : 0xFFFFFF));
            mesh.Ball(new(x, y, .2f), new(.05f), Gold);
        }
    }, -12, 6);
}
