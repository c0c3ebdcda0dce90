using static Engine.Finish;

namespace Features;

/// <summary>The car park, cut open like a toy: bays, pillars, and the beams that carry the names. Each bay stands on its own foot.</summary>
static class ParkModels
{
    public const float BayWidth = 5.02f, DeckHeight = 5.25f, Depth = 5.6f, Beam = 1.28f;
    public const int Columns = 3;

    const float Ceiling = DeckHeight - Beam;

    static readonly MeshShelf<RarityLook> Bays = new();
    static readonly MeshShelf<int> Roofs = new();

    static readonly Land Sunset = Land.Nevada with
    {
        RockBands = Land.Colors(0x7A3A9A, 0x8E46A4, 0x6C3290, 0x9C50AA), RockTop = Color.Hex(0xA85AB0), RockFoot = Color.Hex(0x6C3290), Ground = Color.Hex(0x6C3290),
    };

    /// <summary>A bay in the colour of its car's rarity: the floor, the beam below it, and the pillars beside it.</summary>
    public static Mesh Bay(RarityLook look) => Bays.Get(look, () =>
    {
        var mesh = new MeshBuilder { CloseUp = true };
        Finish floor = Color.Hex(look.Tones.Bottom), concrete = Satin(0xFFF3DF);
        mesh.Flat(Side.Lying(new(0, .02f, 0), BayWidth, Depth), floor.Shade(.74f));
        // The soft shadow of the car.
        for (var i = 0; i < 5; i++)
            mesh.Panel(Side.Lying(new(.1f, .026f + i * .004f, .2f), 4.5f - i * .28f, 3.9f - i * .3f), floor.Shade(.7f - i * .075f), 1.9f - i * .14f, 0);
        mesh.Box(new(0, Ceiling - .16f, .9f), new(1.9f, .14f, .4f), 0xF4F6FA, .04f).Box(new(0, Ceiling - .24f, .9f), new(1.7f, .1f, .24f), Lamp(0xFFF8DC), .02f);
        mesh.Box(new(0, -Beam, 0), new(BayWidth, Beam, Depth), 0xBFB2C2)
            .Box(new(0, -Beam, Depth / 2 + .12f), new(BayWidth, Beam - .05f, .26f), Satin(floor), .05f)
            .Box(new(0, -.09f, Depth / 2 + .16f), new(BayWidth, .12f, .34f), Satin(Color.Hex(look.Light)), .04f);
        foreach (var x in new[] { -BayWidth / 2, BayWidth / 2 })
            mesh.Box(new(x, 0, Depth / 2 - .05f), new(.34f, Ceiling, .4f), concrete, .08f)
                .Box(new(x, 0, 0), new(.14f, Ceiling, Depth), Satin(Color.Hex(look.Tones.Top)), .02f)
                .Box(new(x, 0, Depth / 2 - .05f), new(.42f, .75f, .48f), Satin(floor), .06f);
        return mesh.Build("bay");
    });

    /// <summary>Over the uppermost floor, with the evening behind it.</summary>
    public static Mesh Roof => Roofs.Get(0, () =>
    {
        const float wide = BayWidth * Columns;
        var mesh = new MeshBuilder { CloseUp = true };
        mesh.Box(new(0, Ceiling, 0), new(wide + .5f, .5f, Depth + .3f), Satin(0x6A3FA8), .1f, top: 0x5A3696)
            .Box(new(0, Ceiling - .02f, Depth / 2 + .2f), new(wide + .6f, .52f, .3f), Satin(0xFF4F7A), .1f);
        for (var i = 0; i < 29; i++)
            mesh.Ball(new((i - 14) * .53f, Ceiling + .24f, Depth / 2 + .42f), new(.13f), Lamp(i % 2 == 0 ? 0xFFE890 : 0xFFFFFF), 1);
        foreach (var (x, z, variant, size) in new[] { (-6.9f, 1.6f, 1, .19f), (6.9f, 1.5f, 2, .2f), (-5.7f, .6f, 2, .16f), (5.75f, .5f, 1, .17f) })
            Plants.Palm(variant).AddTo(mesh, x, z, variant * 90, size, Ceiling + .5f);
        foreach (var (x, size, seed) in new[] { (-21, .5f, 5), (-13, .34f, 6), (-6.4f, .24f, 3), (6.6f, .27f, 4), (-3.2f, .15f, 7), (3.4f, .17f, 9), (14, .4f, 8), (22, .5f, 2) })
            using (mesh.At(x, Ceiling - 8.6f, -46, scale: size))
                Rocks.Mesa(mesh, Sunset, 9, 6, 9, seed);
        using (mesh.At(0, Ceiling - 10.2f, -60, pitch: 79))
            mesh.Cylinder(default, 2.6f, .1f, Lamp(0xFF7250), sides: 64);
        return mesh.Build("roof");
    });
}
