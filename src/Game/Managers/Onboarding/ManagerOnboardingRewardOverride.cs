using System.Diagnostics.CodeAnalysis;

namespace Game;

/// <summary>Sees to it that the player has what his first upgrade of a manager takes.</summary>
public static class ManagerOnboardingRewardOverride
{
    /// <summary>The chest that takes the place of the third chapter's first reward, until that upgrade has been taught.</summary>
    public static bool TryGetStagedChapterChest([NotNullWhen(true)] out Reward? chest)
    {
        chest = ManagersActivator.IsLevel1Onboarding && PrefsManager.GetInt(PrefKeys.ManagerUpgradeTutorialEnded) == 0
            ? new(RewardId.ChestTutorialL0StageChest, RewardType.Chest, 1, RewardSource.QuestChapter)
            : null;
        return chest is not null;
    }
}
