using System.Numerics;
using static Engine.Finish;

namespace Stories;

/// <summary>The animals of Oregon's dump. They look to +Z.</summary>
static class Wildlife
{
    /// <summary>A gull with a napkin around its neck.</summary>
    public static readonly Prop Gull = new("gull", mesh =>
    {
        Finish white = 0xFFFFFF, grey = 0x9AA8C4, dark = 0x2E3450, yellow = Satin(0xFFB62A), red = 0xE8392F;
        using (mesh.At(pitch: -24))
            mesh.Ball(new(0, .52f, -.04f), new(.27f, .3f, .42f), white, 3);
        mesh.Ball(new(0, .94f, .2f), new(.2f, .21f, .21f), white, 3).Tube([new(0, .6f, .12f), new(0, .82f, .18f)], .2f, white, .17f, 16);
        // The napkin.
        using (mesh.At(0, .74f, .17f, pitch: -14))
            mesh.Lathe(default, [(.2f, -.03f), (.215f, .01f), (.19f, .05f)], [red], 22).Extrude([new(-.17f, 0), new(0, -.3f), new(.17f, 0)], .2f, .235f, red, .012f)
                .Ball(new(-.05f, -.06f, .235f), new(.022f, .022f, .008f), white, 1).Ball(new(.05f, -.06f, .235f), new(.022f, .022f, .008f), white, 1)
                .Ball(new(0, -.14f, .235f), new(.022f, .022f, .008f), white, 1);
        foreach (var side in new[] { -1, 1 })
        {
            using (mesh.At(side * .25f, .54f, -.12f, turn: side * 8, pitch: -20))
                mesh.Ball(default, new(.07f, .2f, .42f), grey, 2).Ball(new(0, -.02f, -.36f), new(.05f, .09f, .2f), dark, 2);
            // The eyes, half closed.
            using (mesh.At(side * .125f, .985f, .335f, turn: -side * 24))
                mesh.Ball(default, new(.07f, .075f, .035f), 0xFFF6D8, 2).Ball(new(side * -.008f, -.008f, .03f), new(.032f, .036f, .015f), dark, 2)
                    .Box(new(0, .02f, .005f), new(.15f, .06f, .06f), white, .02f);
            mesh.Tube([new(side * .1f, .3f, 0), new(side * .11f, .03f, .02f)], .028f, yellow, sides: 8);
            for (var toe = -1; toe <= 1; toe++)
                mesh.Tube([new(side * .11f, .025f, .02f), new(side * .11f + toe * .07f, .02f, .16f)], .026f, yellow, sides: 6);
        }
        mesh.Loft([Beak(.38f, .075f, .06f), Beak(.55f, .055f, .05f), Beak(.66f, .03f, .045f)], [yellow], Caps.Both, smoothing: 60).Ball(new(0, .885f, .62f), new(.035f, .05f, .05f), yellow, 2)
            .Ball(new(0, .87f, .58f), new(.045f, .022f, .03f), red, 1);

        static Vector3[] Beak(float z, float wide, float high) =>
            [.. Enumerable.Range(0, 12).Select(i => new Vector3(MathF.Cos(i * MathF.Tau / 12) * wide, .92f + MathF.Sin(i * MathF.Tau / 12) * high, z))];
    });

    /// <summary>A fish as long as a man, and without a head. It stands on its tail.</summary>
    public static readonly Prop HeadlessFish = new("headless fish", mesh =>
    {
        Finish back = Paint(0x2E8FE0), deep = Paint(0x1C62B8), belly = Paint(0xBCE6FF), flesh = Satin(0xFF7458), bone = Satin(0xFFF8EA), fin = Satin(0x1E6EC8);
        (float Y, float Half, float Aside)[] spine = [(.28f, .1f, -.02f), (.42f, .14f, 0), (.66f, .3f, .03f), (1, .44f, .05f), (1.38f, .5f, .04f), (1.74f, .46f, .01f), (1.98f, .41f, 0)];
        const int sides = 40;
        var rings = spine.Select((level, n) => Enumerable.Range(0, sides).Select(i =>
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / sides);
            var at = new Vector3(level.Aside + cos * level.Half, level.Y, -sin * level.Half * .62f);
            // The cut where the head was is turned to the viewer.
            return n == spine.Length - 1 ? at - new Vector3(0, at.Z * 1.3f, 0) : n == spine.Length - 2 ? at - new Vector3(0, at.Z * .6f, 0) : at;
        }).ToArray()).ToArray();
        using (mesh.Soft(50))
            for (var n = 1; n < rings.Length; n++)
                for (var i = 0; i < sides; i++)
                {
                    var next = (i + 1) % sides;
                    var share = MathF.Cos((i + .5f) * MathF.Tau / sides);
                    mesh.Quad(rings[n - 1][i], rings[n - 1][next], rings[n][next], rings[n][i], share < -.35f ? belly : share > .55f ? deep : back);
                }
        Vector3 middle = new(0, 1.98f, 0), out1 = Vector3.Normalize(new(0, 1, 1.3f));
        Vector3[] Inner(float size, float lift) => [.. rings[^1].Reverse().Select(point => middle + (point - middle) * size + out1 * lift)];
        mesh.Loft([Inner(1, 0), Inner(.93f, .02f)], [Satin(0xFFE4D8)], Caps.None).Loft([Inner(.93f, .02f), Inner(.9f, .025f)], [flesh], Caps.Top, flesh, 0);
        foreach (var (size, lift) in new[] { (.66f, .03f), (.4f, .034f) })
            mesh.Loft([Inner(size, lift), Inner(size - .07f, lift)], [Satin(0xFFB49C)], Caps.None);
        mesh.Tube([.. Inner(.985f, .012f), Inner(.985f, .012f)[0]], .034f, deep, sides: 8);
        // The bone that led to the head.
        var up = Vector3.Normalize(new Vector3(0, 1, .42f));
        mesh.Tube([middle, middle + up * .46f], .062f, bone, .045f, 12).Ball(middle + out1 * .03f, new(.1f, .1f, .06f), bone, 2);
        for (var i = 0; i < 3; i++)
        {
            var at = middle + up * (.13f + i * .12f);
            var reach = .2f - i * .045f;
            mesh.Tube([at + new Vector3(-reach, .07f, .02f), at + new Vector3(-reach * .5f, .015f, .02f), at,
                at + new Vector3(reach * .5f, .015f, .02f), at + new Vector3(reach, .07f, .02f)], .026f, bone, sides: 8);
        }
        // Scales, fins, and the tail on which it stands.
        for (var row = 0; row < 5; row++)
            for (var i = -2 - row % 2; i <= 2; i++)
            {
                var (x, y) = (.05f + i * .13f + row % 2 * .065f, .74f + row * .16f);
                var half = .3f + .18f * MathF.Sin((y - .35f) * 2.1f);
                if (MathF.Abs(x - .03f) > half * .72f || x < -.16f)
                    continue;
                Vector3 At(float dx, float dy) => new(x + dx, y + dy, MathF.Sqrt(MathF.Max(0, half * half - (x + dx - .03f) * (x + dx - .03f))) * .62f + .006f);
                mesh.Tube([At(-.05f, .03f), At(-.035f, -.012f), At(0, -.028f), At(.035f, -.012f), At(.05f, .03f)], .011f, Paint(0x7CC4FF), sides: 6);
            }
        using (mesh.At(0, 0, .0f))
            mesh.Extrude([new(-.06f, .42f), new(-.5f, .02f), new(-.16f, .12f), new(0, .03f), new(.16f, .12f), new(.5f, .02f), new(.06f, .42f)], -.05f, .05f, fin, .03f, 0x14509C)
                .Extrude([new(.38f, 1.0f), new(.66f, 1.12f), new(.7f, 1.36f), new(.6f, 1.5f), new(.44f, 1.62f)], -.035f, .035f, fin, .02f, 0x14509C);
        using (mesh.At(-.02f, 1.24f, .3f, turn: 10, roll: 28))
            mesh.Extrude([new(0, .05f), new(.16f, .12f), new(.3f, .13f), new(.27f, .055f), new(.33f, .02f),
                new(.27f, -.025f), new(.27f, -.1f), new(.14f, -.09f), new(0, -.05f)], -.015f, .035f, fin, .02f, 0x14509C);
    });
}
