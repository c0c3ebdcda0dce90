namespace Game;

public static partial class PrefKeys
{
    [StringPrefKey("SpcInvAllLvlQst"), SpaceInvadersPrefKey, ShortenedBy<QuestCoder>] public const string SpaceInvadersEventAllQuestKey = "SpaceInvaders_All_Quests_Key_";
}
