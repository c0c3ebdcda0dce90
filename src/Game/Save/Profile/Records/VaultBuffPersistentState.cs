namespace Game;

/// <summary>What is saved of a vault card.</summary>
public sealed class VaultBuffPersistentState
{
    public bool Available;
    public bool Viewed;
    public int CurrentLevelIndex;
    public int CurrentCollectedAmount;
}
