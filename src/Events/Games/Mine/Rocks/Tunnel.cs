namespace Events;

/// <summary>A cell that has been dug: a room with timber, and rails or planks to walk on.</summary>
static class Tunnel
{
    const float Half = MineGrid.Size / 2;

    /// <summary>Where the ladder is, from the middle of the room.</summary>
    public const float LadderX = .1f, LadderZ = -1.5f;

    static readonly MeshShelf<(bool Left, bool Right, bool Above, bool Below, int Seed)> Meshes = new();

    public static Mesh Of(MineField field, Cell place)
    {
        Cell left = place with { X = place.X - 1 }, right = place with { X = place.X + 1 }, below = place with { Y = place.Y + 1 };
        var key = (field.IsOpen(left), field.IsOpen(right), field.HasLadder(place), field.HasLadder(below), (place.X + 3 * place.Y) % 4);
        return Meshes.Get(key, () =>
        {
            var mesh = new MeshBuilder { CloseUp = true };
            Build(mesh, key);
            return mesh.Build("tunnel");
        });
    }

    static void Build(MeshBuilder mesh, (bool Left, bool Right, bool Above, bool Below, int Seed) open)
    {
        using (mesh.At(z: -2.1f))
            new Chunk(MineColors.Back, .3f, .2f, Depth: .1f).AddTo(mesh, default, MineGrid.Size * 1.1f, MineGrid.Size * 1.1f, open.Seed + 1);
        if (open.Below)
            Planks(mesh);
        else
            Rails(mesh);
        if (!open.Above)
            mesh.Box(new(0, .76f, -1.5f), new(MineGrid.Size, .22f, .24f), MineColors.Wood, .05f);
        foreach (var (side, isOpen) in new[] { (-1, open.Left), (1, open.Right) })
            if (!isOpen)
                mesh.Box(new(side * .82f, -Half, -1.5f), new(.2f, MineGrid.Size - .2f, .24f), MineColors.Wood.Shade(.92f), .05f);
        if (open.Above)
            Ladder(mesh);
    }

    static void Rails(MeshBuilder mesh)
    {
        foreach (var z in new[] { -.5f, -1.15f })
            mesh.Box(new(0, .1f - Half, z), new(MineGrid.Size, .08f, .08f), MineColors.Iron, .02f);
        for (var i = 0; i < 4; i++)
            mesh.Box(new(.25f + i * .5f - Half, -Half, -.82f), new(.2f, .1f, 1.1f), MineColors.Wood.Shade(.72f), .03f);
    }

    /// <summary>A bridge of planks before the ladder that comes up from below.</summary>
    static void Planks(MeshBuilder mesh)
    {
        for (var i = 0; i < 3; i++)
            mesh.Box(new(0, -Half, -.1f - i * .3f), new(MineGrid.Size, .1f, .27f), MineColors.Wood.Shade(.95f - i % 2 * .12f), .03f);
    }

    static void Ladder(MeshBuilder mesh)
    {
        foreach (var side in new[] { -1, 1 })
            mesh.Box(new(LadderX + side * .3f, .05f - Half, LadderZ), new(.1f, MineGrid.Size + .6f, .1f), MineColors.Wood.Shade(1.1f), .03f);
        for (var i = 0; i < 7; i++)
            mesh.Box(new(LadderX, .3f + i * .34f - Half, LadderZ), new(.6f, .08f, .08f), MineColors.Wood.Shade(1.2f), .02f);
    }
}
