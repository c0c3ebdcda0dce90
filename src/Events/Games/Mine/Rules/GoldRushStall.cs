namespace Events;

/// <summary>What is sold in the mine for money.</summary>
sealed class GoldRushStall(GoldMine mine)
{
    const string PassProduct = "offer_499";

    /// <summary>The golden pass, and what comes with it.</summary>
    public Deal Pass
    {
        get
        {
            var (drills, gems) = mine.Numbers.Packs.Where(pack => pack.Product == PassProduct).Select(pack => (pack.Drills, pack.Gems)).FirstOrDefault((60, 300));
            return Sell(PassProduct, "gold_rush_golden_pass", "mine_pass", (RewardId.CurrencyDrill, RewardType.Currency, drills), (RewardId.ChestGoldRushEpic, RewardType.Chest, 1),
                (RewardId.CurrencyGem, RewardType.Currency, gems), (RewardId.ProgressGoldenRushBattlePass, RewardType.Progress, 1));
        }
    }

    public IEnumerable<Deal> Drills => from pack in mine.Numbers.Packs where pack.Product != PassProduct
        select Sell(pack.Product, "drills", "mine_more_drills", (RewardId.CurrencyDrill, RewardType.Currency, pack.Drills), (RewardId.CurrencyGem, RewardType.Currency, pack.Gems));

    static Deal Sell(string product, string offer, string title, params (RewardId, RewardType, int)[] goods) =>
        EventPack.Of(product, "gold_rush", offer, title, goods);
}

/// <summary>Gives the golden pass when it was bought or won.</summary>
sealed class GoldPassProvider(GoldMine mine) : IRewardProvider
{
    public bool Gives(Reward reward) => reward.ID == RewardId.ProgressGoldenRushBattlePass;
    public RewardContext GetRewardContext(Reward reward) => RewardContext.GoldRush;
    public void ApplyImmediate(Reward reward, float multiplier, string? sourceType) => mine.GetPass();
}
