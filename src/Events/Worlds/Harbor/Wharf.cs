using static Engine.Finish;

namespace Events;

/// <summary>Planks over black water: the ground of all who would rather have a second way out.</summary>
static class Wharf
{
    const float Plank = .66f;

    static readonly Finish[] Wood = [0x8A7468, 0x7C685E, 0x948074];

    /// <summary>Crates and a barrel that fell off a ship.</summary>
    public static readonly Prop Cargo = new("cargo", mesh =>
    {
        Street.Crates.AddTo(mesh, -.5f, 0, 12, 1.3f);
        Street.Barrel(0x9A6A44).AddTo(mesh, .9f, .9f, 0, 1.2f);
    });

    /// <summary>A lantern for renovated businesses, on land as well as in the water.</summary>
    public static readonly Prop Lantern = new("lantern", mesh => mesh
        .Cylinder(new(0, -1, 0), .26f, 4.4f, 0x5A4A44, sides: 9).Cylinder(new(0, 1.2f, 0), .31f, .3f, Satin(0xFFF1DC), sides: 9)
        .Box(new(0, 3.4f, 0), new(.7f, .12f, .7f), 0x2A2E44).Box(new(0, 3.5f, 0), new(.5f, .7f, .5f), Lamp(0xFFC060), .06f)
        .Box(new(0, 4.2f, 0), new(.76f, .3f, .76f), 0x2A2E44, .04f, new(.3f, .3f)));

    /// <summary>Covers a lot.</summary>
    public static void Deck(Lot lot)
    {
        using (lot.At(0, 0))
            Planks(lot.Mesh, .008f);
        foreach (var z in new[] { -6.6f, -1.5f, 3.9f, 8.1f })
            using (lot.At(-5.75f, z))
                lot.Mesh.Cylinder(new(0, -1, 0), .3f, 2, 0x5A4A44, sides: 9).Cylinder(new(0, 1, 0), .34f, .14f, Satin(0xFFF1DC), sides: 9);
    }

    public static void Planks(MeshBuilder mesh, float y)
    {
        for (var i = 0; i < 24; i++)
            mesh.Flat(Side.Lying(new(0, y, (i + .5f) * Plank - Lot.Back), Lot.Width - .1f, Plank - .05f), Wood[i * 2 % 3]);
    }
}
