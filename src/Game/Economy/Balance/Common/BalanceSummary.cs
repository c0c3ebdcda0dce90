namespace Game;

/// <summary>Which game balance a player has, or had.</summary>
public sealed class BalanceSummary(string name, int version, string meta)
{
    readonly int _v = version;
    readonly string _n = name, _m = meta;

    public BalanceSummary() : this("", 0, "") { }

    public int Version => _v;
    public string Name => _n;

    /// <summary>Tags, as free text.</summary>
    public string Meta => _m;
}
