using Engine;

namespace Game;

/// <summary>A lot that nobody has built on yet.</summary>
static class EmptyLot
{
    static readonly Sign ForSale = SignPainter.Word("FOR SALE", 3.4f, 1.2f, SignColors.Green);
    static readonly Finish Earth = 0xC99A6A, Wood = 0xB97A44;

    public static void Build(Lot lot)
    {
        var mesh = lot.Mesh;
        const float x = Lot.Width / 2, z = Lot.Back;
        mesh.Slab(-x, x, -z, Lot.Front, -.1f, .17f, 1.6f, Earth, .07f, smoothing: 170);
        foreach (var (patchX, patchZ, size) in new[] { (-2.6f, -3f, 3.2f), (2.4f, 2.8f, 3.8f), (-3.2f, 4f, 2.2f) })
            mesh.Panel(Side.Lying(new(patchX, .075f, patchZ), size, size * .6f), Earth.Shade(.93f), size * .3f);

        for (var i = 0; i < 6; i++)
        {
            Fence(lot, -x + .3f, i * 2.3f - 5.75f, 90);
            if (i < 5)
                Fence(lot, i * 2.3f - 4.6f, .3f - z, 0);
        }
        using (lot.At(.4f, -1.5f, -6))
            mesh.Totem(ForSale, 1.5f, 0x13803F);
        lot.Add(Street.Crates, 3.8f, -4.6f, 20);
        lot.Add(Street.Cone, 4.9f, 1.2f);
        lot.Add(Street.Cone, 4.9f, 4.8f);
        foreach (var (stoneX, stoneZ, size) in new[] { (-3.6f, 1f, .5f), (2.2f, 5.4f, .38f), (-1.8f, -5.2f, .6f) })
            mesh.Rock(new(stoneX, .1f, stoneZ), new(size, size * .7f, size), Earth.Shade(.86f), (int)(size * 100), .3f);
    }

    static void Fence(Lot lot, float x, float z, float turn)
    {
        using (lot.At(x, z, turn))
        {
            lot.Mesh.Box(new(-1.15f, -.1f, 0), new(.17f, 1, .17f), Wood, .03f).Box(new(1.15f, -.1f, 0), new(.17f, 1, .17f), Wood, .03f);
            foreach (var y in new[] { .3f, .65f })
                lot.Mesh.Box(new(0, y, 0), new(2.3f, .13f, .08f), Wood.Shade(1.12f));
        }
    }
}
