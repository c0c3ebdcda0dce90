namespace Gallery;

/// <summary>The test store.</summary>
sealed class Purchases : IExhibits
{
    public IEnumerable<Exhibit> List() =>
    [
        Sheet("store-sheet", StoreProduct.All["gems_100"], new Reward(RewardId.CurrencyGem, RewardType.Currency, 100)),
        Sheet("store-sheet-offer", new("offer_499", "product_offer", 499, []),
            new Reward(RewardId.CurrencyGem, RewardType.Currency, 550), new Reward(RewardId.CurrencyHammer, RewardType.Currency, 30)),
        Sheet("store-sheet-vip", new("vip_2", "product_vip_2", 999, []), new Reward(RewardId.ProgressBigBossBonus, RewardType.Progress, 2)),
        Sheet("store-sheet-pass", new("gem_pass_7", "product_gem_pass", 299, []), new Reward(RewardId.GemPassWeek, RewardType.GemPass, 1)),
    ];

    static Exhibit Sheet(string name, StoreProduct product, params Reward[] goods) =>
        new LevelExhibit("store", name, _ => new StoreSheet(new("", product, goods)).Ask(default).Detach());
}
