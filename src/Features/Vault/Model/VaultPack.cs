namespace Features;

/// <summary>Cards that are sold together.</summary>
public sealed record VaultPack(int Cards, RewardSource Source)
{
    public static readonly VaultPack One = new(1, new("summon_1")), Ten = new(10, new("summon_10"));
}
