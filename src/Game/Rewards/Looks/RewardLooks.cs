using static Game.RewardId;

namespace Game;

/// <summary>What everything looks like that the player can get.</summary>
public static class RewardLooks
{
    static readonly IReadOnlyDictionary<RewardId, RewardLook> ById = new Dictionary<RewardId, RewardLook>
    {
        [CurrencyGem] = new(Icon.Gem, "reward_gems") { Rarity = RarityLook.Epic },
        [CurrencyBourbon] = new(Icon.Bourbon, "reward_bourbon") { Rarity = RarityLook.Rare },
        [CurrencyHammer] = new(Icon.Hammer, "reward_hammers") { Rarity = RarityLook.Rare },
        [CurrencyDailyChallengeToken] = new(Icon.Medal, "reward_medals"),
        [CurrencyAdTicket] = new(Icon.Ticket, "reward_tickets") { Rarity = RarityLook.Rare },
        [MoneyBoosterX2For10] = Booster(Icon.DoubleProfit, "reward_booster_x2_10", RarityLook.Rare, "reward_booster_10"),
        [MoneyBoosterX2For20] = Booster(Icon.DoubleProfit, "reward_booster_x2_20", RarityLook.Epic, "reward_booster_20"),
        [MoneyBoosterX3For20] = Booster(Icon.TripleProfit, "reward_booster_x3_20", RarityLook.Legendary, "reward_booster_20"),
        [MoneyBoosterPermanentX2] = Booster(Icon.Bolt, "reward_money_booster", RarityLook.Legendary, "x2"),
        [ManagerRandomRare] = Manager(RarityLook.Rare),
        [ManagerRandomEpic] = Manager(RarityLook.Epic),
        [ManagerRandomLegendary] = Manager(RarityLook.Legendary),
        [ProgressNoAds] = new(Icon.Video, "reward_no_ads") { Rarity = RarityLook.Legendary, Single = "reward_no_ads_short" },
    }.WithPlugIns();

    static readonly IReadOnlyDictionary<RewardType, RewardLook> ByType = new Dictionary<RewardType, RewardLook>
    {
        [RewardType.Chest] = new(Icon.Chest, "reward_chest") { Prefix = "x" },
        [RewardType.Manager] = Manager(RarityLook.Common),
        [RewardType.ManagerRandom] = Manager(RarityLook.Common),
        [RewardType.MoneyBooster] = Booster(Icon.Bolt, "reward_money_booster", RarityLook.Rare, "x2"),
        [RewardType.GemBooster] = new(Icon.GemBooster, "reward_gem_booster") { Rarity = RarityLook.Legendary, Prefix = "x" },
    }.WithPlugIns();

    internal static readonly RewardLook Unknown = new(Icon.Gift, "reward_gift");

    /// <summary>What the player will see of it: the thing itself, or what he gets in its place.</summary>
    public static RewardLook Of(Reward reward) => FeatureLooks.FindExchanged(reward) ?? OfItself(reward);

    /// <summary>The look of the thing itself, even if the player would get something else in its place.</summary>
    public static RewardLook Of(RewardId id, RewardType type = RewardType.Currency) => OfItself(new Reward(id, type, 1));

    /// <summary>The look that its own feature gives a reward, or else that of its kind.</summary>
    static RewardLook OfItself(Reward reward) =>
        FeatureLooks.Find(reward)
        ?? (BaseLootBoxConfig.Find(reward) is { } chest
            ? ByType[RewardType.Chest] with { Icon = chest.Look.Icon, Rarity = chest.Rarity }
            : reward.Type.IsMoney ? (RewardWorth.Current?.Money ?? LocalMoney.Dollars).Look
            : ById.GetValueOrDefault(reward.ID) ?? ByType.GetValueOrDefault(reward.Type) ?? Unknown);

    /// <summary>How much of it there is. Money has as few letters as everywhere, and all else its whole number, as long as a card has room for it.</summary>
    public static string GetAmountText(this RewardLook look, Reward reward, float multiplier = 1)
    {
        var amount = reward.GetAmount(multiplier) * look.Worth.AsSafeDouble();
        if (look.Single is { } single && (look.IsUncounted || amount <= SafeDouble.One))
            return single.LocalizedOrTerm();
        var hasRoom = !reward.Type.IsMoney && amount.GetValue() is >= 1000 and < 100_000;
        return look.Prefix + (hasRoom ? $"{Math.Floor(amount.GetValue()):N0}" : amount.ToPrettyString(showSmallWhenHundred: true));
    }

    /// <summary>"3-8", or one amount where both are the same.</summary>
    public static string FormatAmountRange(string smallest, string largest) => smallest.Length == 0 || smallest == largest ? largest : $"{smallest}-{largest}";

    static RewardLook Manager(RarityLook rarity) => new(Icon.Cards, "reward_manager") { Rarity = rarity, Prefix = "x" };

    /// <summary>The picture says how strong the booster is, so that "x5" below it can only mean five boosters.</summary>
    static RewardLook Booster(Sprite icon, string name, RarityLook rarity, string single) => new(icon, name) { Rarity = rarity, Prefix = "x", Single = single };
}
