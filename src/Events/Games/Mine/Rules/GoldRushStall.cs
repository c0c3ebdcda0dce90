namespace Events;

/// <summary>What is sold in the mine for money.</summary>
sealed class GoldRushStall(GoldMine mine)
{
    /// <summary>The pass itself isn't shown among its presents.</summary>
    public Deal Pass => Sell("offer_499", "pass", (RewardId.CurrencyDrill, RewardType.Currency, 60), (RewardId.ChestGoldRushEpic, RewardType.Chest, 1),
        (RewardId.CurrencyGem, RewardType.Currency, 300), (RewardId.ProgressGoldenRushBattlePass, RewardType.Progress, 1));

    public Deal Drills
    {
        get
        {
            var (product, drills, gems) = mine.Numbers.Pack;
            return Sell(product, "drills", (RewardId.CurrencyDrill, RewardType.Currency, drills), (RewardId.CurrencyGem, RewardType.Currency, gems));
        }
    }

    static Deal Sell(string product, string offer, params (RewardId, RewardType, int)[] goods) => EventPack.Of(product, "gold_rush", offer, goods);
}

/// <summary>Gives the golden pass, wherever it comes from.</summary>
sealed class GoldPassProvider(GoldMine mine) : IRewardProvider
{
    public bool Gives(Reward reward) => reward.ID == RewardId.ProgressGoldenRushBattlePass;
    public RewardContext GetRewardContext(Reward reward) => RewardContext.GoldRush;
    public void ApplyImmediate(Reward reward, float multiplier, string? sourceType) => mine.GetPass();
}
