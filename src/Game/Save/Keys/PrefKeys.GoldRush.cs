namespace Game;

public static partial class PrefKeys
{
    [IntPrefKey("DrlsAm"), GoldRushPrefKey] public const string DrillsAmountKey = "DrillsAmountKey";
    [IntPrefKey("GlNgAm"), GoldRushPrefKey] public const string GoldNuggetsAmountKey = "GoldNuggetsAmountKey";
    [IntPrefKey("GldRshDrls"), GoldRushPrefKey] public const string GoldRushDrills = "GoldRushDrills";
    [IntPrefKey("GldNgts"), GoldRushPrefKey] public const string GoldNuggets = "GoldNuggets";

    [StringPrefKey("GRSftShp"), GoldRushPrefKey, ShortenedBy<HybridSoftShopCoder>] public const string GoldRushSoftShopSavesKey = "Gold_rush_soft_shop_saves";
}
