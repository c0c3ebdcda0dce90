using static Game.AdViewType;

namespace Game;

/// <summary>A place in the game at which the player can watch an ad for something.</summary>
/// <param name="Placement">Names it in the event log.</param>
/// <param name="AdName">Tells apart several ads of one placement.</param>
/// <param name="Level">Of ads that there are once for each level, and that are counted one by one; 0 for all others.</param>
public sealed record RewardedPlacement(string Placement, AdViewType AdViewType, string? AdName = null, int Level = 0)
{
    public static readonly RewardedPlacement
        Banner = new("banner", AdViewType.Banner),
        InvestorMoney = new("investor_money", AdViewType.InvestorMoney),
        InvestorMoneyAndGems = new("investor_money_and_gems", InvestorCashAndGems),
        LevelEventSoftInvestor = new("lte_investor_softmoney", AdViewType.LevelEventSoftInvestor),
        LevelEventEvolveInvestor = new("lte_investor_evolve", AdViewType.LevelEventEvolveInvestor),
        IncomeOffer = new("income_offer", BaseOfferX2Income),
        LevelEventIncomeOffer = new("income_offer_level_event", BaseOfferX2IncomeLevelEvent),
        OfflineExtra = new("offline_earning_extra", OfflineEarningExtra),
        DailyRewardX2 = new("daily_reward_x2", AdViewType.DailyRewardX2),
        DailyRewardV2 = new("daily_reward_v2", AdViewType.DailyRewardV2),
        LevelUpX5 = new("level_up_x5", AdViewType.LevelUpX5),
        FreeChest = new("free_chest", AdViewType.FreeChest),
        WorkShopAdGemsBig = new("work_shop_ad_gems_50", AdViewType.WorkShopAdGemsBig),
        WorkShopAdGemsSmallBase = new("work_shop_ad_gems_10", WorkShopAdGemsSmall),
        WorkShopAdGemsSmallAlt = new("work_shop_ad_gems_10_alt", AdViewType.WorkShopAdGemsSmallAlt),
        WorkShopAdHammers = new("work_shop_hammer_offer_ad", HammerWorkshopAd),
        BourbonAd = new("managers_bourbon_ad", ManagersBourbon);
}
