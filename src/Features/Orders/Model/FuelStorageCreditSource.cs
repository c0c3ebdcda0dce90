namespace Features;

/// <summary>Where reagents come from. It decides what becomes of those for which there is no room.</summary>
public enum FuelStorageCreditSource
{
    quest, chapter, level_up, lte_stage, battle_pass, chest, shop, gem_purchase, mini_order, investor, offer, debug, order_reward, hybrid_event, unknown, iap,
    leaderboard, compensation, tutorial,
}

static class CreditSources
{
    static readonly Dictionary<string, FuelStorageCreditSource> ByReward = new (FuelStorageCreditSource Credit, string[] Rewards)[]
    {
        (FuelStorageCreditSource.gem_purchase, ["missing_ingredient_popup"]),
        (FuelStorageCreditSource.lte_stage, ["level_event_quest"]),
        (FuelStorageCreditSource.quest, ["level_quest", "quest_reward"]),
        (FuelStorageCreditSource.chapter, ["quest_chapter"]),
        (FuelStorageCreditSource.battle_pass, ["BattlePass", "level_event_battle_pass", "gem_pass", "evidence_battle_pass"]),
        (FuelStorageCreditSource.order_reward, ["fuel_order_reward"]),
        (FuelStorageCreditSource.chest, ["loot_box"]),
        (FuelStorageCreditSource.shop, ["Shop", "LevelEventShop", "level_event_shop_ad", "fuel_order_shop"]),
        (FuelStorageCreditSource.iap,
            ["IAP", "iap_offer", "shop_iap_low", "shop_iap_mid", "shop_iap_big", "starter_pack", "chest_starter_pack", "piggy_bank_IAP", "Subscription", "VipSubscription"]),
        (FuelStorageCreditSource.compensation, ["compensation_service", "workshop_compensation", "scripted_mail", "promo_code", "community_site"]),
        (FuelStorageCreditSource.tutorial, ["firstChestTutorial"]),
        (FuelStorageCreditSource.offer,
            ["fuel_order_deficit_offer", "Offer", "level_event_offer", "ad_reward", "daily_reward", "lucky_spin", "slot_machine", "free", "event_reward", "daily_quests",
                "weekly_quests", "daily_challenge_quest"]),
    }.SelectMany(entry => entry.Rewards.Select(reward => (reward, entry.Credit))).ToDictionary();

    public static FuelStorageCreditSource GetCreditSource(this RewardSource source) =>
        Enum.TryParse<FuelStorageCreditSource>(source.Value, out var same) ? same
        : ByReward.TryGetValue(source.Value, out var known) ? known
        : source.Value.EndsWith("_leaderboard") ? FuelStorageCreditSource.leaderboard
        : source.Value.StartsWith(MailBoxLetter.Source) ? FuelStorageCreditSource.compensation
        : FuelStorageCreditSource.unknown;
}
