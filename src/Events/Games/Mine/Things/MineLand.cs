namespace Events;

/// <summary>The desert above the mine, and the mountain around it.</summary>
static class MineLand
{
    /// <summary>How many blocks of the mountain are shown beside the mine, for the widest windows, and below it.</summary>
    const int Beside = 8, Below = 5;

    static readonly MeshShelf<(int Columns, int Rows)> Mountains = new();
    static readonly MeshShelf<string> Deserts = new();

    public static Node Desert() => Show("desert", Deserts.Get("desert", () => Build("desert", mesh =>
    {
        var land = Land.Nevada;
        mesh.Box(new(0, -.12f, -62.6f), new(300, .12f, 120), land.Ground, 0);
        foreach (var (x, z, wide, deep, high, seed) in new[]
            { (-17f, -85f, 10f, 6f, 5.5f, 1), (18, -90, 11, 6, 6.5f, 4), (2, -112, 9, 8, 4, 7), (-40, -100, 12, 8, 9, 3), (46, -104, 14, 8, 8, 6) })
            using (mesh.At(x, 0, z))
                Rocks.Mesa(mesh, land, wide, deep, high, seed);
        var random = new Random(4);
        for (var i = 0; i < 60; i++)
        {
            var z = -4 - MathF.Pow(random.NextSingle(), 1.5f) * 60;
            var props = (i % 3) switch { 0 => land.Trees, 1 => land.Stones, _ => land.Bushes };
            props[random.Next(props.Count)].AddTo(mesh, (random.NextSingle() - .5f) * (28 - z * .7f), z, random.Next(360), .6f);
        }
    })));

    /// <summary>The mountain around the mine, which can't be dug.</summary>
    public static Node Mountain(MineField field) => Show("mountain", Mountains.Get((field.Columns, field.Rows), () => Build("mountain", mesh =>
    {
        var bottom = -field.Rows * MineGrid.Size - MineGrid.LastHeight;
        mesh.Box(new(0, bottom - 14, -3.4f), new(60, 13.9f - bottom, .5f), 0x2A1C3A, 0);
        foreach (var side in new[] { -1, 1 })
            mesh.Box(new(side * (field.Width() / 2 + 12), -.12f, -1.05f), new(24, .15f, 3.1f), Land.Nevada.Ground, .03f);
        for (var row = 0; row < field.Rows; row++)
            for (var aside = 0; aside < Beside; aside++)
                foreach (var column in new[] { -1 - aside, field.Columns + aside })
                    new Chunk(Stone(column * 5 + row * 3), .3f, .2f, 3).AddTo(mesh, field.Middle(new(column, row)), 1.95f, 1.95f, column * 7 + row * 31 + 60);
        LostThings.AddTo(mesh, field);
        for (var row = 0; row < Below; row++)
            for (var i = -Beside; i <= Beside; i++)
                new Chunk(MineColors.Slate.Shade(.7f), .3f).AddTo(mesh, new(i * 2.4f, bottom - 1 - row * 2, 0), 2.35f, 1.95f, i + row * 17 + 60);
    })));

    /// <summary>The sand above a column of blocks. It is removed when the first one is dug.</summary>
    public static Node Sand(float x) => Show("sand", Deserts.Get("sand", () => Build("sand", mesh =>
        mesh.Box(new(0, -.12f, -1.05f), new(2, .15f, 3.1f), Land.Nevada.Ground, .03f))), x);

    /// <summary>The rest of the sand beside a hole.</summary>
    public static Node Ledge(float x) => Show("ledge", Deserts.Get("ledge", () => Build("ledge", mesh =>
    {
        for (var i = 0; i < 3; i++)
            mesh.Box(new(0, -.06f, .2f - i * .3f), new(2.1f, .1f, .27f), MineColors.Wood.Shade(.95f - i % 2 * .12f), .03f);
    })), x);

    static Finish Stone(int seed) => (seed % 4) switch { 0 => MineColors.Dirt.Shade(.9f), _ => MineColors.Slate.Shade(.9f) };

    static Node Show(string name, Mesh mesh, float x = 0)
    {
        var node = new Node(name) { new MeshRenderer { Mesh = mesh, Material = SignPainter.Material } };
        node.Transform.LocalPosition = new(x, 0, 0);
        return node;
    }

    static Mesh Build(string name, Action<MeshBuilder> build)
    {
        var mesh = new MeshBuilder { CloseUp = true };
        build(mesh);
        return mesh.Build(name);
    }
}
