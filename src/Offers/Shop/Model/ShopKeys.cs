namespace Offers;

static class ShopKeys
{
    [StringPrefKey("GmShTm")] public const string FreeGemsTaken = "GemShopTimer";
    [IntPrefKey("TtrShop")] public const string LessonEnded = "ShopTutorialShown";
    [IntPrefKey("MngFreeChstTut")] public const string FreeChestLessonEnded = "ManagerFreeChestTutorialShown";
    [IntPrefKey("TtrAllPr")] public const string BoosterLessonEnded = "AllProfitTutorialEnded";
}
