namespace Game;

/// <summary>Which chest each occasion gives.</summary>
public static class ManagersRewardConfig
{
    public const LootBoxType
        StationBuiltChestType = LootBoxType.common,
        LillyTutorialChestType = LootBoxType.tutorial_lilly,
        FirstBoxTutorialChestTypeNew = LootBoxType.tutorial_level_1_gas_station_new,
        LevelUpChestType = LootBoxType.rare,
        RenovationChestType = LootBoxType.renovation;
}
