namespace Game;

/// <summary>What is saved of one upgrade. Its place in the saved list is that in the level's list.</summary>
sealed class LevelUpgradeData
{
    public bool IsCompleted;
}
