using Features;

namespace Gallery;

/// <summary>The car screen over a level, with cars of all states.</summary>
sealed class CarScreenExhibits : IExhibits
{
    public IEnumerable<Exhibit> List() =>
    [
        WindowExhibit.Of<AutoparkCarScreen>((window, level) => window.OpenByFade(Own(level, "high_roller", levels: 6, copies: 0))),
        WindowExhibit.Of<AutoparkCarScreen>((window, level) => window.OpenByFade(level.Get<AutoparkInventory>()["dunesaur"]), "AutoparkCarScreen-silver"),
        WindowExhibit.Of<AutoparkCarScreen>((window, level) =>
        {
            window.OpenByFade(Own(level, "rusty_67", levels: 9, copies: 5));
            window.AddStarButton.Click();
        }, "AutoparkCarScreen-stars"),
        WindowExhibit.Of<AutoparkCarScreen>((window, level) =>
        {
            AutoparkCar[] copies = [Own(level, "rusty_67", levels: 9, copies: 5), Own(level, "pappy", levels: 2, copies: 5)];
            window.OpenByFade(Own(level, "strongbox", levels: 9, copies: 0));
            window.AddStarButton.Click();
            foreach (var copy in copies.Concat(copies).Concat(copies).Concat(copies))
                window.StarSheet.Put(copy);
            window.StarSheet.AddButton.Click();
        }, "AutoparkCarScreen-new-star"),
    ];

    internal static AutoparkCar Own(Engine.Scope level, string id, int levels, int copies)
    {
        var (inventory, parts) = (level.Get<AutoparkInventory>(), level.Get<GameStats>().Get(RewardId.CurrencyAutoparkParts));
        level.Get<AutoparkOnboarding>().Reach(AutoparkOnboardingStep.UpgradePassed);
        for (var copy = 0; copy <= copies; copy++)
            inventory.Add(inventory[id]);
        parts.Add(20000);
        inventory.Upgrade(inventory[id], levels);
        return inventory[id];
    }
}
