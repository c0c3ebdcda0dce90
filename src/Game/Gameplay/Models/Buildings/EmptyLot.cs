using Engine;

namespace Game;

/// <summary>A lot that nobody has built on yet: levelled, staked out, and with the bricks already there.</summary>
static class EmptyLot
{
    static readonly Sign ForSale = SignPainter.Word("FOR SALE", 3.4f, 1.2f, SignColors.Green);
    static readonly Finish White = 0xFFF8E8, Wood = 0xB97A44, Brick = 0xD8482C;

    /// <summary>Takes the colour of the land.</summary>
    static readonly Finish Earth = new(Color.White) { Tinted = true };

    public static void Build(Lot lot)
    {
        var mesh = lot.Mesh;
        const float x = Lot.Width / 2, z = Lot.Back;
        mesh.Slab(-x, x, -z, Lot.Front, -.1f, .17f, 1.6f, Earth, .07f, smoothing: 170);
        mesh.Panel(Side.Lying(new(0, .075f, 3), 8.4f, 6.4f), Earth.Shade(.9f), .5f);
        StakeOut(mesh);
        for (var i = 0; i < 6; i++)
        {
            Fence(lot, -x + .3f, i * 2.3f - 5.75f, 90);
            if (i < 5)
                Fence(lot, i * 2.3f - 4.6f, .3f - z, 0);
        }
        using (lot.At(0, -2.6f, scale: 1.5f))
        {
            mesh.Totem(ForSale, 1, 0xFFF8E8);
            foreach (var side in new[] { -1, 1 })
                mesh.Box(new(side * 1.1f, 2.3f, .2f), new(.36f, .12f, .24f), Finish.Lamp(0xFFD890), 0);
        }
        using (lot.At(-4.1f, -4.6f, 12))
            for (var i = 0; i < 5; i++)
                mesh.Box(new(i % 3 * .62f - .62f + i / 3 * .3f, i / 3 * .42f, 0), new(.56f, .4f, 1.2f), Brick.Shade(1 + i % 2 * .12f), .04f);
        lot.Add(Street.Crates, 3.7f, -4.6f, 20, 1.2f);
        lot.Add(Street.Barrel(0x2E8BFF), 4.8f, -3, scale: 1.2f);
        foreach (var coneZ in new[] { 1.2f, 4.8f })
            lot.Add(Street.Cone, 5.1f, coneZ, scale: 1.5f);
    }

    /// <summary>A dashed line with a flag at each corner.</summary>
    static void StakeOut(MeshBuilder mesh)
    {
        const float halfWidth = 4.2f, halfDepth = 3.2f, middle = 3, y = .1f;
        foreach (var side in new[] { -1, 1 })
        {
            for (var i = -2; i <= 2; i++)
                mesh.Flat(Side.Lying(new(i * 1.6f, y, middle + side * halfDepth), 1, .2f), White)
                    .Flat(Side.Lying(new(side * halfWidth, y, middle + i * 1.25f), .18f, .75f), White);
            foreach (var end in new[] { -1, 1 })
                using (mesh.At(side * halfWidth, 0, middle + end * halfDepth))
                    mesh.Box(default, new(.12f, 1.4f, .12f), White).Triangle(new(0, .85f, .07f), new(.75f, 1.15f, .07f), new(0, 1.45f, .07f), 0xE8392F);
        }
    }

    static void Fence(Lot lot, float x, float z, float turn)
    {
        using (lot.At(x, z, turn))
        {
            lot.Mesh.Box(new(-1.15f, -.1f, 0), new(.2f, 1.05f, .2f), Wood, .03f).Box(new(1.15f, -.1f, 0), new(.2f, 1.05f, .2f), Wood, .03f);
            foreach (var y in new[] { .25f, .62f })
                lot.Mesh.Box(new(0, y, 0), new(2.3f, .17f, .1f), White);
        }
    }
}
