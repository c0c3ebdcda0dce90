namespace Game;

public static partial class PrefKeys
{
    [IntPrefKey("SpcInvQstMain"), SpaceInvadersPrefKey] public const string SpaceInvadersEventMainQuestKey = "SpaceInvaders_Quests_Key_";
    [IntPrefKey("CshSpcInv"), SpaceInvadersPrefKey] public const string SpaceInvadersCash = "SpaceInvadersCash";

    [StringPrefKey("SpInvPrg"), SpaceInvadersPrefKey] public const string SpaceInvadersProgressSavingKey = "Space_invaders_event_progress";
    [StringPrefKey("SpcInvAllLvlQst"), SpaceInvadersPrefKey, ShortenedBy<QuestCoder>] public const string SpaceInvadersEventAllQuestKey = "SpaceInvaders_All_Quests_Key_";
    [StringPrefKey("SpcInvQstCcl"), SpaceInvadersPrefKey] public const string SpaceInvaderQuestsCycleDate = "SpaceInvaders_QuestsCycleDate";
    [StringPrefKey("SIRewRTK"), SpaceInvadersPrefKey] public const string SpaceInvadersRewardRenewalTimeKey = "SpaceInvadersRewRenew";
}
