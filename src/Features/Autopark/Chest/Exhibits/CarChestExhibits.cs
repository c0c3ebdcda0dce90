using Features;

namespace Gallery;

/// <summary>Car chests over a level: closed, with one car, with many, and cars that come without a chest.</summary>
sealed class CarChestExhibits : IExhibits
{
    public IEnumerable<Exhibit> List() =>
    [
        WindowExhibit.Of<AutoparkChestScreen>((window, level) => Open(window, level, chests: 1, 1, "growler")),
        WindowExhibit.Of<AutoparkChestScreen>((window, level) =>
        {
            Open(window, level, chests: 1, 1, "growler");
            window.Skip();
        }, "AutoparkChestScreen-open"),
        WindowExhibit.Of<AutoparkChestScreen>((window, level) =>
        {
            Open(window, level, chests: 10, 2, "growler", "rusty_67", "strongbox", "burnie", "haulgator");
            window.Skip();
        }, "AutoparkChestScreen-many"),
        WindowExhibit.Of<AutoparkChestScreen>((window, level) => Open(window, level, chests: 0, 1, "sirenator"), "AutoparkChestScreen-gift"),
    ];

    static void Open(AutoparkChestScreen window, Engine.Scope level, int chests, int copies, params string[] ids)
    {
        var inventory = level.Get<AutoparkInventory>();
        window.OpenByFade(CarLoot.Of([.. from id in ids from copy in Enumerable.Range(0, copies) let car = inventory[id] select new AutoparkCarDrop(car, inventory.Add(car))], chests));
    }
}
