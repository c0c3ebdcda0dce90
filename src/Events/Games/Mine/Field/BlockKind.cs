namespace Events;

/// <summary>What fills a cell of the mine.</summary>
public enum BlockKind
{
    Dirt, Slate, Crystal, Gold,

    /// <summary>A block in a golden frame, which needs the golden pass.</summary>
    Pass,

    /// <summary>A fossil shell, which can't be dug.</summary>
    Shell,

    /// <summary>Fossil plants, which can't be dug either.</summary>
    Tree, Bush,
}

static class BlockKinds
{
    /// <summary>Whether the block can't be dug.</summary>
    public static bool StaysPut(this BlockKind kind) => kind is BlockKind.Shell or BlockKind.Tree or BlockKind.Bush;
}
