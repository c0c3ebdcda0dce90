namespace Game;

public static partial class PrefKeys
{
    [StringPrefKey("BbqSftShp"), BarbequePrefKey, ShortenedBy<HybridSoftShopCoder>] public const string BarbecueSoftShopSavesKey = "Barbeque_soft_shop_saves";

    [StringPrefKey("BbfSftShp"), BurningFestPrefKey, ShortenedBy<HybridSoftShopCoder>] public const string BurningFestSoftShopSavesKey = "Burning_soft_shop_saves";
}
