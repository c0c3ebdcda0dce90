using static Engine.Finish;

namespace Stories;

partial class Clues
{
    /// <summary>What is left of 400 gallons of syrup: a golden drop.</summary>
    public static readonly Trinket EmptyBarrel = new("empty barrel", (mesh, decals) =>
    {
        Finish wood = Satin(0xB87440), dark = Satin(0x8A5228), hoop = Satin(0x5A6684), syrup = Paint(0xE8900F);
        using (mesh.At(0, .1f, 0, pitch: -90))
        using (mesh.At(0, -.9f, 0))
        {
            mesh.Lathe(default, [(.8f, 0), (1, .5f), (1.05f, .9f), (1, 1.3f), (.82f, 1.8f), (.72f, 1.8f), (.7f, 1.5f)], [wood], 30, cap: 0x3A2218, smoothing: 20);
            foreach (var (y, radius) in new[] { (.18f, .9f), (1.34f, 1.01f), (1.62f, .92f) })
                mesh.Lathe(new(0, y, 0), [(radius - .02f, -.07f), (radius + .03f, -.06f), (radius + .03f, .06f), (radius - .04f, .07f)], [hoop], 36, Caps.None);
        }
        foreach (var side in Sides)
            using (mesh.At(side * .7f, -.96f, .1f, roll: side * 28))
                mesh.Box(new(0, -.1f, 0), new(.5f, .3f, 1), dark, .05f);
        using (mesh.At(0, .1f, .64f))
            decals.Dial(mesh, default, .66f, canvas =>
            {
                canvas.Fill(Shape.Circle(66, 66, 67), 0x4A2C1C, 0x2E1A12);
                SignPainter.Text(canvas, "NEIGHBORLY GIFTS", 66, 66, 114, 56, new(default, default, Color.Hex(0xFFD27A), default));
            });
        mesh.Tube([new(0, -.62f, .76f), new(0, -.72f, .98f), new(0, -.88f, 1)], .07f, syrup, .05f, 12).Ball(new(0, -1.08f, 1), new(.14f, .18f, .14f), syrup, 3)
            .Ball(new(0, -.94f, 1), new(.06f, .12f, .06f), syrup, 3).Ball(new(-.05f, -1.04f, 1.12f), new(.03f, .05f, .02f), Lamp(0xFFF3B0));
    }, -24, 8);
}
