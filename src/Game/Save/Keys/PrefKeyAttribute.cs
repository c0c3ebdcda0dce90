namespace Game;

/// <summary>Says what a key holds, and under which short name it travels in the player's profile. Without one it stays here.</summary>
[AttributeUsage(AttributeTargets.Field)]
public abstract class PrefKeyAttribute(PrefKeyType type, string shortName) : Attribute
{
    public PrefKeyType Type => type;
    public string ShortName => shortName;

    /// <summary>Profiles of earlier versions have it under this short name.</summary>
    public string? Before { get; init; }
}

public sealed class IntPrefKeyAttribute(string shortName = "") : PrefKeyAttribute(PrefKeyType.Int, shortName);

public sealed class FloatPrefKeyAttribute(string shortName = "") : PrefKeyAttribute(PrefKeyType.Float, shortName);

public sealed class DoublePrefKeyAttribute(string shortName = "") : PrefKeyAttribute(PrefKeyType.Double, shortName);

public sealed class StringPrefKeyAttribute(string shortName = "") : PrefKeyAttribute(PrefKeyType.String, shortName);
