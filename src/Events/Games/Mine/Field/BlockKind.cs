namespace Events;

/// <summary>What fills a cell of the mine.</summary>
public enum BlockKind
{
    Dirt, Slate, Crystal, Gold,

    /// <summary>In a golden frame, with a lock on it.</summary>
    Pass,

    /// <summary>Somebody's old shell. It stays where it is.</summary>
    Shell,

    /// <summary>As old as that, and as firm.</summary>
    Tree, Bush,
}

static class BlockKinds
{
    /// <summary>Nobody digs here.</summary>
    public static bool StaysPut(this BlockKind kind) => kind is BlockKind.Shell or BlockKind.Tree or BlockKind.Bush;
}
