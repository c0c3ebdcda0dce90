using Engine;
using Game;

namespace Robot;

/// <summary>Lets a <see cref="Toddler"/> have the whole game, with a <see cref="Watchman"/> looking over his shoulder.</summary>
public static class TapDrill
{
    /// <summary>Seconds between two visits of the toddler's big sister, and how many of her visits finish a level.</summary>
    const int HelpInterval = 5, HelpsForALevel = 80;

    /// <summary>Plays a level. With an even seed, the player sees lessons and scenes, too.</summary>
    public static TapRun Run(int level, int seed, double minutes)
    {
        var save = new MemoryStore();
        save.SetInt(PrefKeys.LevelNumber, level);
        save.SetInt(PrefKeys.OverallLevelNumber, level);
        save.SetInt(PrefKeys.StateNumber, (int)Campaign.State(level));
        using var game = new GameHost(save, seed: seed, isWatched: false, withTutorials: seed % 2 == 0);
        game.EnterLevel();
        return Play(game, seed, minutes);
    }

    /// <param name="watch">Called after each thing that the toddler does.</param>
    public static TapRun Play(GameHost game, int seed, double minutes, Action? watch = null)
    {
        var whim = new Randomness(game.Root!.Get<GameStats>().LevelNumber * 1000 + seed);
        return Play(game, new(game, whim), whim, minutes, watch);
    }

    internal static TapRun Play(GameHost game, Toddler toddler, Randomness whim, double minutes, Action? watch = null)
    {
        var level = game.Root!.Get<GameStats>().LevelNumber;
        using var watchman = new Watchman(game);
        var clock = game.Runtime.Clock;
        for (var (end, help) = (clock.UnscaledTime + minutes * 60, 0d); clock.UnscaledTime < end && watchman.Problems.Count == 0;)
        {
            toddler.Act();
            game.EnterLevel();
            watch?.Invoke();
            if (clock.UnscaledTime < help)
                continue;
            help = clock.UnscaledTime + HelpInterval;
            Help(game.Level!, whim, toddler.Help);
        }
        watchman.CountEverything();
        return new(toddler.Touches, watchman.Purchases, game.Root!.Get<GameStats>().LevelNumber - level, watchman.Windows, watchman.Problems);
    }

    /// <summary>
    /// Helps the toddler, who alone would never get far. His sister gives him money, and upgrades and does quests behind his back, so that stars
    /// and news come whatever window he has open. Building and renovating she mostly leaves to him.
    /// </summary>
    static void Help(Scope level, Randomness whim, double builds)
    {
        var (stats, buildings) = (level.Get<MLevelStats>().Stats, level.Get<ICurrentLevel>().Level.Node.All<BuildingComponent>().ToArray());
        stats.AddMoney(buildings.Where(building => building.BigUnlocked.Value).Max(building => building.Building.NextUpgradeCost) * 50.AsSafeDouble());
        level.Get<GameStats>().Get(RewardId.CurrencyGem).Add(5);
        if (level.Get<QueuedEventsController>().IsCurrentEventGlobal)
            return;
        var quests = level.Get<LevelQuestPresenter>();
        foreach (var quest in quests.ShownQuests.ToArray())
            if (!quest.IsReady)
                quest.ForceComplete();
            else if (whim.Chance(.7))
                quests.Claim(quest);
        var steps = 2 * level.Get<LevelBalanceService>().BalanceConfig.MaxBuildingsLevel / HelpsForALevel + 1;
        foreach (var building in buildings.Where(building => building.BigUnlocked.Value))
        {
            for (var step = 0; step < steps && building.Building.ReactiveCanUpgrade.CurrentValue; step++)
                building.Upgrade();
            if (level.Get<MUI>().OpenedWindows.OfType<UIBuildingWindow>().Any() || !whim.Chance(builds))
                continue;
            if (!building.Building.IsOpen)
                building.Unlock();
            else if (building.Building.CanRenovate)
                building.Renovate();
        }
    }
}

/// <summary>What came of a drill.</summary>
/// <param name="Windows">The names of all windows that were opened.</param>
public sealed record TapRun(int Touches, int Purchases, int LevelUps, IReadOnlySet<string> Windows, IReadOnlyList<string> Problems);
