using Engine;
using Game;

namespace Robot;

/// <summary>Lets a <see cref="Toddler"/> have the whole game, with a <see cref="Watchman"/> looking over his shoulder.</summary>
public static class TapDrill
{
    /// <summary>Seconds between two presents, which keep the game moving through all that it has.</summary>
    const int AllowanceInterval = 20;

    /// <summary>With even seeds the player is taught and told the story too.</summary>
    public static TapRun Run(int level, int seed, double minutes)
    {
        var save = new MemoryStore();
        save.SetInt(PrefKeys.LevelNumber, level);
        save.SetInt(PrefKeys.OverallLevelNumber, level);
        using var game = new GameHost(save, seed: seed, isWatched: false, withTutorials: seed % 2 == 0);
        game.EnterLevel();
        using var watchman = new Watchman(game);
        var toddler = new Toddler(game, new(level * 1000 + seed));
        var clock = game.Runtime.Clock;
        for (var (end, allowance) = (clock.UnscaledTime + minutes * 60, 0d); clock.UnscaledTime < end && watchman.Problems.Count == 0;)
        {
            toddler.Act();
            game.EnterLevel();
            if (clock.UnscaledTime < allowance)
                continue;
            allowance = clock.UnscaledTime + AllowanceInterval;
            GiveAllowance(game.Level!);
        }
        watchman.CountEverything();
        return new(toddler.Touches, watchman.Purchases, watchman.Windows, watchman.Problems);
    }

    static void GiveAllowance(Scope level)
    {
        var stats = level.Get<MLevelStats>().Stats;
        var prices = level.Get<ICurrentLevel>().Level.Node.All<BuildingComponent>().Where(building => building.BigUnlocked.Value)
            .Select(building => building.Building.NextUpgradeCost);
        stats.AddMoney(prices.DefaultIfEmpty(SafeDouble.One).Max() * 1000.AsSafeDouble());
        level.Get<GameStats>().Get(RewardId.CurrencyGem).Add(20);
    }
}

/// <summary>What came of a drill.</summary>
/// <param name="Windows">The names of those that were opened.</param>
public sealed record TapRun(int Touches, int Purchases, IReadOnlySet<string> Windows, IReadOnlyList<string> Problems);
