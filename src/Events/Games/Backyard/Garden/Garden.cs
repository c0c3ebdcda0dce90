using System.Numerics;

namespace Events;

/// <summary>Victor's garden on a Sunday: a mown lawn within its hedge, and a hole where his best bed is.</summary>
static class Garden
{
    /// <summary>From the middle of the bed to its frame.</summary>
    const float Edge = FlowerBed.Size / 2 + .16f;

    /// <summary>Where the lawn ends in front of the player, and how far it goes on to the sides.</summary>
    const float Front = 12, Wide = 40;

    static readonly MeshShelf<string> Shelf = new();

    public static readonly Lighting Sunday = Lighting.Forest with
    {
        ToSun = new(-.6f, 1, .62f), Sun = new Vector3(1, .88f, .68f) * 2.45f, Sky = new Vector3(.55f, .72f, 1) * .72f, Bounce = new Vector3(.6f, .62f, .36f) * .45f,
        Surfaces = new(.92f), Rim = .35f, HazeFits = null, HazeStart = 20, HazeEnd = 70, HazeAmount = .4f, Haze = new(.62f, .9f, 1.15f),
        // The owners move in every frame, and each time the shadows would be worked out anew.
        ContactShadows = false,
    };

    public static Node Make() => new("garden") { new MeshRenderer { Mesh = Shelf.Get("garden", Build), Material = SignPainter.Material } };

    static Mesh Build()
    {
        var mesh = new MeshBuilder { CloseUp = true };
        Mow(mesh, -Wide, Wide, -Wide, -Edge);
        Mow(mesh, -Wide, Wide, Edge, Front);
        Mow(mesh, -Wide, -Edge, -Edge, Edge);
        Mow(mesh, Edge, Wide, -Edge, Edge);
        Frame(mesh);
        foreach (var side in new[] { -1, 1 })
            for (var part = 0; part < 3; part++)
                Hedges.Add(mesh, side * (4.4f + part * 6.5f), -5.2f, 6.3f, 1.05f, part * 2 + side);
        // The hedge over which the player looks on his arrival.
        Hedges.Add(mesh, 0, 7.2f, 15, 1.3f, 8, detail: 2);
        Hedges.Add(mesh, .17f, 7.24f, 15, 1.2f, 3, detail: 2);
        // The lawn isn't drawn right at the player's feet, where high windows show this instead.
        mesh.Box(new(0, -2.1f, 7.2f), new(15, 2, .7f), 0x629050, 0);
        Hedges.Grove(mesh);
        // The path from the house to the bed.
        for (var i = 0; i < 11; i++)
            mesh.Slab(-.8f, .8f, -5.2f - i * .9f, -4.42f - i * .9f, 0, .04f, .12f, i % 2 == 0 ? 0xF6E2C4 : 0xEAD2AE, .02f);
        using (mesh.At(0, 0, -16.5f, scale: .74f))
            Mansion.Add(mesh);
        foreach (var (x, z) in new[] { (-2.6f, -11f), (2.6f, -11f), (-5.4f, -10f), (5.4f, -10f), (-9, -9), (9, -9), (-13, -8), (13, -8) })
            Hedges.Topiary(mesh, x, z);
        foreach (var (x, z, turn) in new[] { (-3.9f, -7.4f, 160f), (4.1f, -7.2f, 20), (-6.2f, -2.2f, 30), (6.6f, -1.2f, 200), (7.5f, -2.4f, 150) })
            Animals.Flamingo.AddTo(mesh, x, z, turn, .62f);
        // The base of the chest.
        mesh.Cylinder(new(0, 0, SavingsChest.Place.Z), .86f, SavingsChest.Place.Y, 0xFFE2B4, .8f, 40, .05f);
        return mesh.Build("garden");
    }

    static void Mow(MeshBuilder mesh, float left, float right, float back, float front)
    {
        const float stripe = 1.1f;
        for (var z = MathF.Floor(back / stripe) * stripe; z < front; z += stripe)
            if (Math.Max(z, back) is var far && Math.Min(z + stripe, front) is var near && far < near)
                mesh.Quad(new(left, 0, near), new(right, 0, near), new(right, 0, far), new(left, 0, far), (int)MathF.Round(z / stripe) % 2 == 0 ? 0x578548 : 0x629050);
    }

    /// <summary>The sandstone frame around the bed.</summary>
    static void Frame(MeshBuilder mesh)
    {
        const float block = Edge / 3;
        for (var i = 0; i < 6; i++)
            foreach (var side in new[] { -1, 1 })
            {
                var along = (i - 2.5f) * block;
                mesh.Box(new(along, -TurfModels.Depth, side * Edge), new(block - .03f, .44f, .2f), i % 2 == 0 ? 0xFFE2B4 : 0xF6D29C, .05f)
                    .Box(new(side * Edge, -TurfModels.Depth, along), new(.2f, .44f, block - .03f), i % 2 == 0 ? 0xF6D29C : 0xFFE2B4, .05f);
            }
        mesh.Box(new(0, -.12f - TurfModels.Depth, 0), new(Edge * 2, .12f, Edge * 2), TurfModels.DeepSoil, 0);
        foreach (var side in new[] { -1, 1 })
            mesh.Box(new(0, -.4f, side * Edge), new(Edge * 2 + .1f, .38f, .1f), TurfModels.DeepSoil.Shade(.8f), 0)
                .Box(new(side * Edge, -.4f, 0), new(.1f, .38f, Edge * 2 + .1f), TurfModels.DeepSoil.Shade(.8f), 0);
    }
}
