namespace Game;

/// <summary>What is saved of the vault's evolution.</summary>
public sealed record VaultPersistentState
{
    public int CurrentEvolutionIndex;
    public int LocalAchievedAmount;
    public int AllAchievedAmount;
    public int GivenNewEvolutionLevelRewardAmount;
}
