using System.Numerics;
using static System.MathF;

namespace Art;

partial record Outfit
{
    static readonly Finish Asphalt = 0x565C70;

    /// <summary>The robe of the Friends: the road runs down the front of it.</summary>
    public static readonly Outfit Robe = new("robe", (on, look) =>
    {
        on.Patch(Asphalt, -.135f, .135f, 0, .9f, .022f);
        foreach (var up in (float[])[.04f, .34f, .64f])
            on.Patch(0xFFFFFF, -.026f, .026f, up, up + .16f, .034f);
        on.Loop(0xFFFFFF, .055f, 24, angle => new(Cos(angle) * .2f, on.Torso.Height - .02f, Sin(angle) * .165f + .01f), 10);
    }) { LongSleeves = true, Gown = RobeHem };

    /// <summary>The road runs on to the feet, over a stripe that shines at night.</summary>
    static void RobeHem(Sculptor on, PersonLook look)
    {
        var sides = on.Corners(32, 10);
        (float Y, float Out)[] fall = [(-.52f, .245f), (-.4f, .2f), (-.25f, .14f), (-.1f, .07f), (.085f, .006f)];
        on.Mesh.Loft([.. fall.Select(ring => on.Torso.Ring(0, sides, ring.Out, ring.Y))], [look.Top], Caps.None, smoothing: 60);
        on.Mesh.Loft([Around(-.47f, 0), Around(-.47f, .012f), Around(-.385f, .012f), Around(-.385f, 0)], [0xF4F8E8], Caps.None);
        Strip(Asphalt, .135f, .16f, -.52f, .085f, .018f);
        foreach (var y in (float[])[-.1f, -.29f, -.48f])
            Strip(0xFFFFFF, .026f, .03f, y, y + .11f, .028f);

        Vector3[] Around(float y, float lift) => on.Torso.Ring(0, sides, Out(y) + lift, y);

        float Out(float y)
        {
            for (var i = 1; i < fall.Length; i++)
                if (y <= fall[i].Y)
                    return float.Lerp(fall[i - 1].Out, fall[i].Out, (y - fall[i - 1].Y) / (fall[i].Y - fall[i - 1].Y));
            return fall[^1].Out;
        }

        void Strip(Finish color, float above, float below, float from, float to, float lift)
        {
            var (steps, columns) = on.IsFine ? (8, 4) : (3, 1);
            using (on.Mesh.Soft(60))
                for (var i = 0; i < steps; i++)
                    for (var j = 0; j < columns; j++)
                        on.Mesh.Quad(At(i, j), At(i, j + 1), At(i + 1, j + 1), At(i + 1, j), color);

            Vector3 At(int i, int j)
            {
                var y = float.Lerp(from, to, i / (float)steps);
                var (x, radius) = (float.Lerp(below, above, i / (float)steps) * (j * 2f / columns - 1), on.Torso.RadiusAt(0) + Out(y));
                return new(x, y, Sqrt(radius * radius - x * x) * .76f + lift);
            }
        }
    }
}
