using Robot;

namespace Gallery;

/// <summary>Brings a level to where a player would have it after days, without playing them.</summary>
static class Shortcut
{
    /// <summary>Seconds in which cars find their way to all businesses.</summary>
    const double RushHour = 45;

    /// <summary>Builds the level. Ends at a moment with many customers, as a player finds it when he comes back.</summary>
    /// <param name="share">How much of the businesses, their levels and the quests is done, from 0 to 1.</param>
    public static void Build(GameHost game, double share)
    {
        var pupil = new Pupil(game);
        if (share > 0)
        {
            Raise(game, share);
            ClaimQuests(game, pupil, share);
            game.Restart();
            game.EnterLevel();
        }
        pupil.Attend();
        game.Play(RushHour);
        var open = game.Level!.Get<Infos>().All<WaystallBuilding>().Where(business => business.Building.IsOpen).ToArray();
        for (var second = 0; second < 2 * RushHour && open.Count(business => !business.IsServing) > open.Length / 5; second++)
            game.Play(1);
        pupil.Attend();
    }

    static void Raise(GameHost game, double share)
    {
        var level = game.Level!;
        var buildings = game.Runtime.Scenes.Active.All<BuildingComponent>().OrderBy(building => building.Business.Site.Number).ToArray();
        var open = buildings[..(int)Math.Ceiling(buildings.Length * share)];
        var cap = level.Get<LevelBalanceService>().BalanceConfig.MaxBuildingsLevel;
        foreach (var (number, building) in open.Index())
        {
            // The younger a business, the further it lags behind, until all meet at the end.
            var goal = (int)(cap * Math.Pow(share, .8 + .3 * number));
            building.Unlock();
            building.Building.Stat.ChestCollected.Value = true;
            while (building.Building.CurrentLvl < goal)
            {
                if (building.Building.CanRenovate)
                    building.Renovate();
                building.Building.Stat.UpgradedLevelNumber.Value++;
            }
            (building.Building.Stat.ChestCollected.Value, building.Building.Stat.RenovationVisited.Value) = (true, false);
        }

        if (share == 1)
            foreach (var attraction in game.Runtime.Scenes.Active.All<UnlockableObjectComponent>().ToArray())
                attraction.Unlock();

        var upgrades = level.Get<MLevelUpgrades>();
        var offers = upgrades.UncompletedUpgrades
            .Where(upgrade => !upgrade.NeedsStation || open.Any(building => building.Station == upgrade.Info.Station)).ToArray();
        foreach (var upgrade in offers[..(int)(offers.Length * Math.Sqrt(share))])
            upgrades.Complete(upgrade);
        level.Get<ManagerOnboardingState>().RevealSlot();
        level.Get<ManagerOnboardingState>().UnlockManagersButton();
        if (level.Get<LevelKeys>().IsCore)
            new AskedCrew().Tend(level);
    }

    static void ClaimQuests(GameHost game, Pupil pupil, double share)
    {
        var (quests, presenter) = (game.Level!.Get<MLevelQuest>().Quests, game.Level.Get<LevelQuestPresenter>());
        for (var tries = 0; tries < 4 * quests.Count && quests.Count(quest => quest.WasRewardGot) < quests.Count * share; tries++)
        {
            if (presenter.ShownQuests is [var quest, ..])
            {
                quest.ForceComplete();
                presenter.Claim(quest);
            }
            game.Play(2);
            pupil.Attend();
        }
    }
}
