namespace Offers;

/// <summary>How often the player has paid gems for what gets cheaper with that.</summary>
static class DiscountKeys
{
    [IntPrefKey("DPShCh")] public const string BoughtChests = "DiscountsPurchasesShopChests";
    [IntPrefKey("DPShBo")] public const string BoughtBoosters = "DiscountsPurchasesShopBoosters";
    [IntPrefKey("DPLvEvCh"), LevelEventPrefKey] public const string BoughtLevelEventChests = "DiscountsPurchasesLevelEventChests";
    [IntPrefKey("DPLvEvBo"), LevelEventPrefKey] public const string BoughtLevelEventBoosters = "DiscountsPurchasesLevelEventBoosters";
}
