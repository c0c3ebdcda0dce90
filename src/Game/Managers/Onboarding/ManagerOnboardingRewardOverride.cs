using System.Diagnostics.CodeAnalysis;

namespace Game;

/// <summary>Sees to it that the player has what his first upgrade of a manager takes.</summary>
public static class ManagerOnboardingRewardOverride
{
    /// <summary>The chest that takes the place of the third chapter's first reward, until that upgrade has been taught.</summary>
    public static bool TryGetStagedChapterChest([NotNullWhen(true)] out Reward? chest)
    {
        chest = ManagersActivator.AwaitsUpgradeLesson ? LootBoxType.tutorial_level_0_stage_chest.AsReward(RewardSource.QuestChapter) : null;
        return chest is not null;
    }
}
