namespace LiveOps;

/// <summary>Wishes that go with opening the game.</summary>
[Flags]
public enum OpenGameFlags : ulong
{
    None, UpdateLastLogin,
}
