using Engine;
using Game;

namespace Gallery;

/// <summary>The test store.</summary>
sealed class Purchases : IExhibits
{
    public IEnumerable<Exhibit> List() =>
    [
        new("store", "store-sheet", _ => new StoreSheet(new("piggy_bank_1", "product_piggy_bank", 299)).Ask(default).Detach()),
    ];
}
