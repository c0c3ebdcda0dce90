namespace Game;

/// <summary>Where a reward came from. The named sources are known to the code; any other text is a source of its own.</summary>
public sealed partial class RewardSource(string value) : IEquatable<RewardSource>
{
    public string Value => value;

    public bool IsLevelQuest => this == LevelQuest || this == LevelEventQuest;

    /// <summary>What comes out of a chest is shown there already.</summary>
    public bool IsManagerImmediate => this == LootBox;

    public bool Equals(RewardSource? other) => other is not null && other.Value == value;
    public override bool Equals(object? other) => Equals(other as RewardSource);
    public override int GetHashCode() => value.GetHashCode();
    public override string ToString() => value;

    public static bool operator ==(RewardSource? a, RewardSource? b) => a is null ? b is null : a.Equals(b);
    public static bool operator !=(RewardSource? a, RewardSource? b) => !(a == b);
}
