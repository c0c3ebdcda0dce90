using System.Numerics;

namespace Art;

/// <summary>A lot that nobody has built on yet: staked out, announced, and with the emblem for its roof already delivered.</summary>
static class EmptyLot
{
    static readonly Sign Soon = SignPainter.Word("COMING SOON", 3.4f, .62f,
        new(Color.Hex(0xFFE25A), Color.Hex(0xFFC62E), Color.Hex(0x1B2545), Color.Hex(0xFFE25A)));
    static readonly Finish White = 0xFFF8E8, Wood = 0xB97A44;

    /// <summary>Takes the colour of the land.</summary>
    static readonly Finish Earth = new(Color.White) { Tinted = true };

    public static void Build(Lot lot, Sign promise, Color accent, Emblem? emblem)
    {
        var mesh = lot.Mesh;
        foreach (var (y, radius, shade) in new[] { (.03f, 5.15f, 1), (.036f, 3.7f, .955f) })
            mesh.Loft([Ring.Shape(y, 40, i => radius * (1 + .05f * MathF.Sin(i * MathF.Tau / 40 * 3) + .035f * MathF.Sin(i * MathF.Tau / 40 * 7 + 1)), 1.32f)],
                [Earth.Shade(shade)], Caps.Top);
        StakeOut(mesh, accent);
        using (lot.At(-1.9f, -4.4f))
            Hoarding(mesh, promise);
        if (emblem is not null)
            using (lot.At(3.6f, -4.2f))
                Delivery(mesh, emblem);
    }

    static void Hoarding(MeshBuilder mesh, Sign promise)
    {
        var scale = Math.Min(6.2f / promise.Width, 2 / promise.Height);
        var height = (promise.Height + .4f) * scale;
        using (mesh.At(scale: scale))
            mesh.Board(promise, 0, .4f, 0, White, .2f, legs: false);
        foreach (var side in new[] { -1, 1 })
            mesh.Box(new(side * 2.1f, -.15f, -.5f), new(.26f, height + .9f, .26f), Wood, 0)
                .Box(new(side * 2.1f, 0, .2f), new(.5f, .16f, .3f), Finish.Lamp(0xFFD890), 0);
        using (mesh.At(0, height + .3f, .05f, scale: 1.45f, roll: 2.5f))
            mesh.Board(Soon, 0, 0, 0, 0x1B2545, .12f, legs: false);
    }

    static void Delivery(MeshBuilder mesh, Emblem emblem)
    {
        for (var i = -2; i <= 2; i++)
            mesh.Box(new(i * .66f, .05f, 0), new(.56f, .12f, 2.8f), Wood.Shade(1.15f), 0);
        Matrix4x4.Decompose(emblem.Pose, out _, out var turn, out _);
        var box = emblem.Prop.Mesh.Bounds;
        var scale = 3.1f / Math.Max(box.Size.X, box.Size.Y);
        using (mesh.At(0, .17f, 0, turn.ToEuler().Y, scale))
            emblem.Prop.AddTo(mesh, -box.Center.X, -box.Center.Z, y: -box.Min.Y);
    }

    /// <summary>A dashed line around the lot, with a flag at each corner.</summary>
    static void StakeOut(MeshBuilder mesh, Finish flag)
    {
        const float x = Lot.Width / 2 - .2f, z = (Lot.Back + Lot.Front) / 2 - .2f, middle = (Lot.Front - Lot.Back) / 2, y = .05f;
        foreach (var side in new[] { -1, 1 })
        {
            for (var i = -3; i <= 3; i++)
                mesh.Dash(new(i * 1.55f, y, middle + side * z), .95f, .22f, flag).Dash(new(side * x, y, middle + i * 2), .18f, 1.2f, flag);
            foreach (var end in new[] { -1, 1 })
                using (mesh.At(side * x, 0, middle + end * z))
                    mesh.Box(default, new(.13f, 1.6f, .13f), White).Triangle(new(0, .9f, .07f), new(.9f, 1.25f, .07f), new(0, 1.65f, .07f), flag);
        }
    }

    /// <summary>White, with a rim for land that is white itself.</summary>
    static MeshBuilder Dash(this MeshBuilder mesh, Vector3 place, float width, float depth, Finish rim)
    {
        const float edge = .16f;
        return mesh.Flat(Side.Lying(place, width + edge, depth + edge), rim).Flat(Side.Lying(place + new Vector3(0, .012f, 0), width, depth), White);
    }
}
