namespace Offers;

/// <summary>How often the player has bought chests and boosters for gems, as that makes the next ones cheaper.</summary>
static class DiscountKeys
{
    [IntPrefKey("DPShCh")] public const string BoughtChests = "DiscountsPurchasesShopChests";
    [IntPrefKey("DPShBo")] public const string BoughtBoosters = "DiscountsPurchasesShopBoosters";
    [IntPrefKey("DPLvEvCh"), LevelEventPrefKey] public const string BoughtLevelEventChests = "DiscountsPurchasesLevelEventChests";
    [IntPrefKey("DPLvEvBo"), LevelEventPrefKey] public const string BoughtLevelEventBoosters = "DiscountsPurchasesLevelEventBoosters";
}
