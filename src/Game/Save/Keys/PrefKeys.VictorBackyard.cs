namespace Game;

public static partial class PrefKeys
{
    [IntPrefKey("VctQstMain"), VictorBackyardPrefKey] public const string VictorBackyardEventMainQuestKey = "Victor_Quests_Key_";
    [IntPrefKey("ShvAm"), VictorBackyardPrefKey] public const string ShovelsAmountKey = "ShovelsAmountKey";
    [IntPrefKey("CshShv"), VictorBackyardPrefKey] public const string ShovelsCash = "SpadesCash";

    [StringPrefKey("VBSftShp"), VictorBackyardPrefKey, ShortenedBy<HybridSoftShopCoder>]
    public const string VictorsBackyardSoftShopSavesKey = "Victors_backyard_soft_shop_saves";
    [StringPrefKey("VctAllLvlQst"), VictorBackyardPrefKey, ShortenedBy<QuestCoder>] public const string VictorBackyardEventAllQuestKey = "Victor_All_Quests_Key_";
    [StringPrefKey("DigLvlDt"), VictorBackyardPrefKey, ShortenedBy<DigDataCoder>] public const string DigLevelDataKey = "DigLevelDataKey";
}
