using System.Numerics;

namespace Features;

partial class Keepsakes
{
    public static readonly Trinket Tires = new("old-tires", mesh =>
    {
        for (var i = 0; i < 3; i++)
            Tire(mesh, new(i % 2 * .1f - .05f, -1.02f + i * .46f, -.1f), 0);
        using (mesh.At(.62f, -.24f, .84f, turn: -16, pitch: -74))
            Tire(mesh, new(0, -.23f, 0), 0, true);

        static void Tire(MeshBuilder mesh, Vector3 foot, float turn, bool white = false)
        {
            Finish rubber = 0x3A3D4A;
            mesh.Lathe(foot, [(.5f, .06f), (.62f, 0), (.88f, .02f), (.97f, .12f), (.97f, .34f), (.88f, .44f), (.8f, .46f), (.66f, .46f), (.6f, .44f),
                (.48f, .38f), (.46f, .2f)],
                [rubber, rubber, rubber, 0x2B2D38, rubber, rubber, white ? 0xFFFFFF : rubber, rubber], 32, Caps.Top, cap: 0x1C1D26);
            for (var i = 0; i < 20; i++)
                using (mesh.At(foot.X, foot.Y, foot.Z, i * 18))
                    mesh.Box(new(0, .1f, .96f), new(.16f, .26f, .08f), 0x2B2D38, .03f);
        }
    }, -10, 20);
}
