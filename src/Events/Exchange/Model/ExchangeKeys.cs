namespace Events;

/// <summary>What the exchanges save besides their stock. The last document of each outlives its run.</summary>
static class ExchangeKeys
{
    [StringPrefKey] public const string BurningFestDocument = "LteSoftShopBurningFestKey";
    [StringPrefKey] public const string GoldRushDocument = "LteSoftShopGoldRushKey";
    [StringPrefKey] public const string CardMadnessDocument = "LteSoftShopCardMadnessKey";
    [StringPrefKey] public const string BackyardDocument = "LteSoftShopVictorsBackyardKey";

    [IntPrefKey("BbqGfts"), BarbequePrefKey] public const string BarbecueGifts = "BarbecueExchangeGifts";
    [StringPrefKey("BbqLstGft"), BarbequePrefKey] public const string BarbecueLastGift = "BarbecueExchangeLastGift";
    [IntPrefKey("BbfGfts"), BurningFestPrefKey] public const string BurningFestGifts = "BurningFestExchangeGifts";
    [StringPrefKey("BbfLstGft"), BurningFestPrefKey] public const string BurningFestLastGift = "BurningFestExchangeLastGift";
    [IntPrefKey("GRGfts"), GoldRushPrefKey] public const string GoldRushGifts = "GoldRushExchangeGifts";
    [StringPrefKey("GRLstGft"), GoldRushPrefKey] public const string GoldRushLastGift = "GoldRushExchangeLastGift";
    [IntPrefKey("CMGfts"), CardMadnessPrefKey] public const string CardMadnessGifts = "CardMadnessExchangeGifts";
    [StringPrefKey("CMLstGft"), CardMadnessPrefKey] public const string CardMadnessLastGift = "CardMadnessExchangeLastGift";
    [IntPrefKey("VBGfts"), VictorBackyardPrefKey] public const string BackyardGifts = "BackyardExchangeGifts";
    [StringPrefKey("VBLstGft"), VictorBackyardPrefKey] public const string BackyardLastGift = "BackyardExchangeLastGift";
}
