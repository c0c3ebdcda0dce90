namespace Features;

/// <summary>Builds the running level, or empties it.</summary>
sealed class LevelPage(MLevelStats level, LevelBalanceService balance, MLevelUpgrades upgrades, SInvestor investor, Scene scene, MSceneLoader scenes)
    : IDebugPage
{
    public string Name => "Level";

    LevelStats Stats => level.Stats;

    IEnumerable<BuildingComponent> Businesses => scene.All<BuildingComponent>().OrderBy(business => business.Business.Site.Number);

    [DebugAction("Raise all businesses to", "Builds, upgrades and renovates them, with the stars on the way.")]
    string Raise(int goal)
    {
        foreach (var business in Businesses)
            Raise(business, goal);
        return $"{Stats.LevelStarsAmount.CurrentValue} stars";
    }

    [DebugAction("Raise the next business to", "The first that isn't there yet.")]
    void RaiseNext(int goal)
    {
        if (Businesses.FirstOrDefault(business => business.Building.CurrentLvl < Math.Min(goal, balance.BalanceConfig.MaxBuildingsLevel)) is { } next)
            Raise(next, goal);
    }

    [DebugAction("Earn the next star", "Raises a business until it has one more.")]
    string EarnStar()
    {
        if (Businesses.FirstOrDefault(business => !business.Building.IsMaxLevelAtAllReached) is not { } business)
            return "all earned";
        var stars = business.Building.Stars;
        while (business.Building.Stars == stars && !business.Building.IsMaxLevelAtAllReached)
            Raise(business, business.Building.CurrentLvl + 1);
        return $"{Stats.LevelStarsAmount.CurrentValue} stars";
    }

    [DebugAction("Buy all upgrades")]
    void BuyUpgrades()
    {
        foreach (var upgrade in upgrades.UncompletedUpgrades.ToArray())
            upgrades.Complete(upgrade);
    }

    [DebugAction("Build all sights")]
    void BuildSights()
    {
        foreach (var sight in scene.All<UnlockableObjectComponent>().ToArray())
            sight.Unlock();
    }

    [DebugAction("Add cars")]
    void AddCars(int amount) => Stats.AddVisitors(amount);

    [DebugAction("Call the investor")]
    void CallInvestor() => investor.Call();

    [DebugAction("Tap the investor", "If he is there.")]
    string TapInvestor()
    {
        investor.Tap();
        return investor.State.CurrentValue.ToString();
    }

    [DebugAction("Begin the level anew", "Its money, businesses, upgrades and quests are gone.")]
    void Empty()
    {
        level.OnLevelUpped();
        scenes.ReloadLevel();
    }

    [DebugAction("Load the level again", "For all that is read when it begins.")]
    void Reload() => scenes.ReloadLevel();

    void Raise(BuildingComponent business, int goal)
    {
        var building = business.Building;
        if (!building.IsOpen && goal > 0)
            business.Unlock();
        while (building.CurrentLvl < Math.Min(goal, balance.BalanceConfig.MaxBuildingsLevel))
        {
            if (building.CanRenovate)
                business.Renovate();
            business.Upgrade();
        }
    }
}
