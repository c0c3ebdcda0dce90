namespace Game;

/// <summary>Whether the upgrade at one place of a level's list is bought.</summary>
sealed class LevelUpgradeData
{
    public bool IsCompleted;
}
