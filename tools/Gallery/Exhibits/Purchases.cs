using Engine;
using Game;

namespace Gallery;

/// <summary>The test store.</summary>
sealed class Purchases : IExhibits
{
    public IEnumerable<Exhibit> List() =>
    [
        Sheet("store-sheet", new("gems_100", "product_gems_100", 99, []), new Reward(RewardId.CurrencyGem, RewardType.Currency, 100)),
        Sheet("store-sheet-offer", new("offer_499", "product_offer", 499, []),
            new Reward(RewardId.CurrencyGem, RewardType.Currency, 550), new Reward(RewardId.CurrencyHammer, RewardType.Currency, 30)),
    ];

    static Exhibit Sheet(string name, StoreProduct product, params Reward[] goods) =>
        new("store", name, _ => new StoreSheet(new("", product, goods)).Ask(default).Detach());
}
