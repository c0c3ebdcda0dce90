namespace LiveOps;

/// <summary>Several numbers of a player that belong to one event or context, such as a station and its level.</summary>
public readonly struct CombinedHash<T>(string hashedValue, params IReadOnlyList<T> values)
{
    public string HashedValue { get; } = hashedValue;
    public int Hash { get; } = hashedValue.GetDeterministicHashCode();
    public IReadOnlyList<T> Values { get; } = values;

    public override string ToString() => $"'{HashedValue}', {string.Join(", ", Values)}";
}
