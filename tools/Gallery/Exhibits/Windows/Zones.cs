namespace Gallery;

/// <summary>Stars, and what they open.</summary>
sealed class Zones : IExhibits
{
    public IEnumerable<Exhibit> List()
    {
        yield return Of(nameof(ZoneUnlockedScreen), 1);
        yield return Of("zone-grows", 3);
        yield return Of("zone-with-presents", 1, new(RewardId.CurrencyHammer, RewardType.Currency, 3), LootBoxType.rare.AsReward(RewardSource.ZoneUnlocked));
        yield return new LevelExhibit("stars", "star-flight", level =>
        {
            var building = level.Get<ICurrentLevel>().Level.Node.All<BuildingComponent>().First();
            building.Building.Stat.UpgradedLevelNumber.Value = 9;
            level.Get<UIBuildingWindowProvider>().Toggle(building, BuildingUIType.None);
            building.Upgrade();
        });
    }

    static Exhibit Of(string name, int step, params Reward[] extras) => WindowExhibit.Of<ZoneUnlockedScreen>((window, level) =>
    {
        window.OpenByFade(level.Get<NewStarLevelEventController>().GetZoneScreenData(step) with { Extras = extras });
        level.Get<Engine.Runtime>().Play(3);
    }, name);
}
