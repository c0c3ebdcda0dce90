namespace Game;

public static partial class PrefKeys
{
    [IntPrefKey, SpaceInvadersPrefKey] public const string SpaceInvadersEventMainQuestKey = "SpaceInvaders_Quests_Key_";
    [IntPrefKey, SpaceInvadersPrefKey] public const string SpaceInvadersCash = "SpaceInvadersCash";

    [StringPrefKey, SpaceInvadersPrefKey] public const string SpaceInvadersProgressSavingKey = "Space_invaders_event_progress";
    [StringPrefKey, SpaceInvadersPrefKey] public const string SpaceInvadersEventAllQuestKey = "SpaceInvaders_All_Quests_Key_";
    [StringPrefKey, SpaceInvadersPrefKey] public const string SpaceInvaderQuestsCycleDate = "SpaceInvaders_QuestsCycleDate";
    [StringPrefKey, SpaceInvadersPrefKey] public const string SpaceInvadersRewardRenewalTimeKey = "SpaceInvadersRewRenew";
}
