namespace Events;

/// <summary>The desert around the board. Only wide windows see all of it.</summary>
static class DesertModel
{
    static readonly MeshShelf<string> Meshes = new();

    public static Node Ground() => new("desert") { new MeshRenderer { Material = SignPainter.Material, Mesh = Meshes.Get("desert", () => Toys.Build("desert", Build, isNear: false)) } };

    static void Build(MeshBuilder mesh)
    {
        var land = Land.Nevada;
        mesh.Flat(Side.Lying(new(0, 0, -8), 110, 70), land.Ground);
        foreach (var (x, z, wide, deep, high, seed) in new[]
        {
            (-5.2f, -15.6f, 3.4f, 1.8f, 2.6f, 1), (1.2f, -16.4f, 2.6f, 1.6f, 2, 4), (6.6f, -15.2f, 3, 1.8f, 3.2f, 7),
            (-12, -15, 4, 2.4f, 3.6f, 2), (-19.5f, -14, 3, 2, 2.2f, 5), (13.4f, -14.6f, 4.4f, 2.4f, 3, 3), (21, -15.4f, 3.4f, 2.2f, 4, 8),
        })
            using (mesh.At(x, 0, z))
                Rocks.Mesa(mesh, land, wide, deep, high, seed);
        var random = new Random(2);
        // Keeps the place of the roads free.
        foreach (var (x, z) in new[] { (-5.9f, 7.2f), (5.9f, 7.4f), (-6.4f, 10), (3, 10.6f), (-1, 12), (-8.4f, 1.4f), (-11, 5), (-15, -2) })
            land.Bushes[random.Next(land.Bushes.Count)].AddTo(mesh, x, z, random.Next(360), .7f);
        // Only wide windows see these.
        foreach (var (x, z, tree) in new[] { (-9.6f, -3.2f, 0), (-12.6f, 2.4f, 1), (-17, 5, 2) })
            land.Trees[tree].AddTo(mesh, x, z, tree * 50, .75f);
    }
}
