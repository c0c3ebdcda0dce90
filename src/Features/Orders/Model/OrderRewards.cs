namespace Features;

/// <summary>Turns what an order pays into rewards. Every screen asks here, and so does the payment: what is shown is what is given.</summary>
public sealed class OrderRewards(FuelOrdersBalanceProvider balance, PrestigeTokens tokens, RewardService rewards)
{
    public static readonly RewardSource Source = new("fuel_order_reward");

    static readonly Logger Log = Logger.For<OrderRewards>();

    const int BourbonForToken = 3;

    readonly HashSet<RewardId> _dropped = [];

    /// <param name="rolls">How lucky each reward of the recipe is, from 0 to 100.</param>
    /// <param name="scale">What the recipe's level makes of them.</param>
    /// <param name="money">What the order's money was worth when it was done; 0 before that.</param>
    public IReadOnlyList<Reward> Get(string recipe, IReadOnlyList<int> rolls, RecipeScale scale, double money = 0) =>
    [
        .. balance.Data.OrderRewards.GetSlots(recipe).Zip(rolls, (slot, roll) => Make(slot, roll, scale, money)).Where(reward => reward.Amount != "0" && CanGive(reward)),
    ];

    /// <summary>What is in a pack that is sold for money.</summary>
    public Reward[] Get(IEnumerable<FuelDeficitOfferItem> items, RewardSource source) => [.. items.Select(item => Make(item.Type, item.Amount, source)).Where(CanGive)];

    /// <summary>What the recipe pays at least, and at most.</summary>
    public IEnumerable<(Reward Least, Reward Most)> GetRange(string recipe, RecipeScale scale) =>
        balance.Data.OrderRewards.GetSlots(recipe).Where(slot => slot.Max > 0).Select(slot => (Make(slot, 0, scale), Most: Make(slot, 100, scale))).Where(pay => CanGive(pay.Most));

    /// <summary>Only what the game can give is promised, whatever the document says.</summary>
    bool CanGive(Reward reward)
    {
        if (!rewards.IsRewardBlocked(reward))
            return true;
        if (_dropped.Add(reward.ID))
            Log.Warning($"Nobody gives {reward}, so it is left out");
        return false;
    }

    Reward Make(OrderRewardSlot slot, int roll, RecipeScale scale, double money = 0) =>
        Make(slot.Type, Math.Max(1, slot.Type == OrderRewardType.prestige_token ? scale.Tokens : scale.Rewards) * (slot.Min + (slot.Max - slot.Min) * Math.Clamp(roll, 0, 100) / 100.0), Source, money);

    /// <summary>Money is measured in seconds of income, as "$", "$$" and "$$$"; everything else is counted.</summary>
    Reward Make(OrderRewardType type, double amount, RewardSource source, double money = 0)
    {
        if (type == OrderRewardType.money_secs)
        {
            var id = RewardId.OrderMoneySeconds + Math.Min(2, balance.Data.MoneyIconThresholdsSeconds.Count(threshold => amount >= threshold));
            return money > 0 ? Reward.CreateFixedAmount(id, RewardType.InvestorMoney, money, source) : new(id, RewardType.InvestorMoney, amount.AsSafeDouble(), source);
        }
        // Where no level asks for tokens, people pay in bourbon.
        if (type == OrderRewardType.prestige_token && !tokens.AreInUse)
            (type, amount) = (OrderRewardType.bourbon, amount * BourbonForToken);
        return Of(type, amount, source);
    }

    /// <summary>Anything that is counted.</summary>
    public static Reward Of(OrderRewardType type, double amount, RewardSource source) => new(Kinds[type].Id, Kinds[type].Type, (int)Math.Round(amount), source);

    static readonly Dictionary<OrderRewardType, (RewardId Id, RewardType Type)> Kinds = new()
    {
        [OrderRewardType.prestige_token] = (RewardId.CurrencyPrestigeToken, RewardType.Currency),
        [OrderRewardType.gems] = (RewardId.CurrencyGem, RewardType.Currency),
        [OrderRewardType.bourbon] = (RewardId.CurrencyBourbon, RewardType.Currency),
        [OrderRewardType.hammer] = (RewardId.CurrencyHammer, RewardType.Currency),
        [OrderRewardType.leaderboard_token] = (RewardId.CurrencyGeneralLeaderboardToken, RewardType.Currency),
        [OrderRewardType.octane] = (RewardId.OrderReagentOctane, RewardType.Order),
        [OrderRewardType.cactus] = (RewardId.OrderReagentCactus, RewardType.Order),
        [OrderRewardType.wd] = (RewardId.OrderReagentWd, RewardType.Order),
        [OrderRewardType.titan] = (RewardId.OrderReagentTitan, RewardType.Order),
        [OrderRewardType.zone_51_part] = (RewardId.OrderReagentZone51, RewardType.Order),
        [OrderRewardType.crowbar] = (RewardId.OrderRewardCrowbar, RewardType.Order),
        [OrderRewardType.core_chest_common] = (RewardId.ChestCommon, RewardType.Chest),
        [OrderRewardType.core_chest_rare] = (RewardId.ChestRare, RewardType.Chest),
        [OrderRewardType.core_chest_epic] = (RewardId.ChestEpic, RewardType.Chest),
        [OrderRewardType.fuel_chest_common] = (RewardId.ChestFuelCommon, RewardType.Chest),
        [OrderRewardType.fuel_chest_rare] = (RewardId.ChestFuelRare, RewardType.Chest),
        [OrderRewardType.fuel_chest_epic] = (RewardId.ChestFuelEpic, RewardType.Chest),
        [OrderRewardType.workshop_card_common] = (RewardId.VaultCardRandomCommon, RewardType.VaultCard),
        [OrderRewardType.workshop_card_rare] = (RewardId.VaultCardRandomRare, RewardType.VaultCard),
        [OrderRewardType.workshop_card_epic] = (RewardId.VaultCardRandomEpic, RewardType.VaultCard),
        [OrderRewardType.booster_x2_10] = (RewardId.MoneyBoosterX2For10, RewardType.MoneyBooster),
        [OrderRewardType.booster_x2_20] = (RewardId.MoneyBoosterX2For20, RewardType.MoneyBooster),
        [OrderRewardType.booster_x3_20] = (RewardId.MoneyBoosterX3For20, RewardType.MoneyBooster),
        [OrderRewardType.random_manager_common] = (RewardId.ManagerRandomCommon, RewardType.ManagerRandom),
        [OrderRewardType.random_manager_rare] = (RewardId.ManagerRandomRare, RewardType.ManagerRandom),
        [OrderRewardType.random_manager_epic] = (RewardId.ManagerRandomEpic, RewardType.ManagerRandom),
    };
}
