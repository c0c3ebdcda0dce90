using Engine;
using Game;

namespace Gallery;

/// <summary>The test store.</summary>
sealed class Purchases : IExhibits
{
    public IEnumerable<Exhibit> List() =>
    [
        new("store", "store-sheet",
            _ => new StoreSheet(new("gems_100", "product_gems", 99, Rewards: [new(RewardId.CurrencyGem, RewardType.Currency, 100)])).Ask(default).Detach()),
    ];
}
