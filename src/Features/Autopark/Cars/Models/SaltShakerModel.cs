using System.Numerics;
using static System.MathF;
using static Engine.Finish;
using static Art.Trimmings;

namespace Features;

/// <summary>A rocket with wheels, for lakes that dried up long ago. The lid came off a diner's table.</summary>
sealed class SaltShakerModel() : ShowCarModel("Salt Shaker",
    new ShowWheel(1.35f, .66f, .34f, .2f) { Wall = Tyre, Cap = Chrome, IsCovered = true }, new(-1.5f, .98f, .42f, .26f) { Wall = Tyre, Cap = Chrome, IsCovered = true })
{
    static readonly Finish Red = Lacquer(0xE02A34), White = Lacquer(0xFFFDF6), Tyre = 0x24252C, Bubble = Glass(0x3A7CB4), Fire = Lamp(0xFF8A2E);

    /// <summary>The body from its tail to its nose: how thick it is, and how far ahead.</summary>
    static readonly (float Radius, float Ahead)[] Rocket =
        [(.34f, -2.1f), (.48f, -1.95f), (.6f, -1.5f), (.64f, -.6f), (.62f, .3f), (.56f, 1.0f), (.5f, 1.55f)];

    private protected override void Dress(MeshBuilder mesh)
    {
        var sides = mesh.Steps(40, 12, 8);
        using (mesh.At(y: .82f, pitch: 90))
        {
            mesh.Lathe(default, Rocket, [DarkChrome, White, Red, Red, White, Red], sides, Caps.None);
            // The lid.
            mesh.Lathe(default, [(.5f, 1.55f), (.55f, 1.57f), (.55f, 1.74f), (.5f, 1.78f), (.47f, 1.95f), (.36f, 2.15f), (.2f, 2.27f), (.05f, 2.31f)], [Chrome], sides, Caps.Top);
            mesh.Lathe(default, [(.3f, -2.3f), (.24f, -2.1f), (.3f, -1.95f)], [Fire, Lamp(0xFFE890)], mesh.Steps(24, 8, 5), Caps.None)
                .Lathe(default, [(.24f, -2.0f), (.42f, -2.34f), (.46f, -2.3f), (.4f, -1.95f)], [Black, Chrome, Chrome], mesh.Steps(28, 8, 5), Caps.None)
                .Lathe(default, [(.04f, -2.48f), (.2f, -2.34f), (.27f, -2.2f)], [Lamp(0xFF5A1E), Lamp(0xFFB43A)], mesh.Steps(20, 6, 4), Caps.Bottom);
        }
        Fins(mesh);
        mesh.Egg(new(0, 1.34f, -.2f), new(.36f, .36f, .78f), Bubble).Egg(new(0, 1.3f, -.2f), new(.39f, .14f, .84f), Chrome);
        mesh.Box(new(0, .3f, -.1f), new(.7f, .3f, 3), Black, .05f);
        foreach (var ahead in new[] { 1.35f, -1.5f })
            mesh.Axle(new(0, ahead > 0 ? .34f : .42f, -ahead), .06f, ahead > 0 ? 1.3f : 1.9f, Chrome, mesh.Steps(12, 4, 3));
        if (mesh.CloseUp)
            Details(mesh);
    }

    static void Fins(MeshBuilder mesh)
    {
        using (mesh.At(turn: -90))
            mesh.Extrude([new(-2.25f, 1.3f), new(-.9f, 1.38f), new(-1.7f, 2.35f), new(-2.35f, 2.45f)], -.06f, .06f, White, .03f, Red);
        foreach (var side in new[] { 1, -1 })
            mesh.Box(new(side * .8f, .78f, 1.62f), new(.9f, .09f, .8f), Red, .03f, new(1, .7f));
    }

    static void Details(MeshBuilder mesh)
    {
        // Holes in the lid: one in the middle, and a ring around it.
        for (var i = 0; i < 13; i++)
        {
            var (angle, away) = i == 0 ? (0, 0) : i < 6 ? (i * Tau / 5, .2f) : (i * Tau / 7, .36f);
            var lean = away == 0 ? 0 : away < .3f ? 24 : 50f;
            using (mesh.At(0, .82f, away == 0 ? -2.305f : away < .3f ? -2.255f : -2.14f, roll: float.RadiansToDegrees(angle)))
            using (mesh.At(0, away * .98f, 0, pitch: 90 - lean))
                mesh.Cylinder(new(0, -.005f, 0), .038f, .02f, Black, sides: 12, bevel: .002f);
        }
        // A chequered collar.
        for (var i = 0; i < 32; i++)
            for (var row = 0; row < 2; row++)
                if ((i + row) % 2 == 0)
                {
                    Vector3 At(int step, int line) => new(Cos(step * Tau / 32) * (.642f - line * .003f), .82f + Sin(step * Tau / 32) * (.642f - line * .003f), -.42f - line * .12f);
                    mesh.Quad(At(i, row), At(i + 1, row), At(i + 1, row + 1), At(i, row + 1), Black).Quad(At(i, row + 1), At(i + 1, row + 1), At(i + 1, row), At(i, row), Black);
                }
        var number = SignPainter.Word("N° 1", .8f, .4f, SignColors.Red);
        foreach (var side in new[] { 1, -1 })
            using (mesh.At(side * .075f, 1.62f, 1.72f, side * -90))
                mesh.Picture(Side.Upright(default, .62f, .31f), number.UpperLeft, number.LowerRight, Finish.Sign(0xFFFFFF));
    }
}
