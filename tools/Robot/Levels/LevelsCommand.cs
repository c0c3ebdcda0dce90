using Engine;
using Game;

namespace Robot;

/// <summary><c>levels [0-2] [--diary MINUTES]</c>: plays levels to their end, four visits a day, and says how long each took.</summary>
static class LevelsCommand
{
    const int VisitsADay = 4, VisitMinutes = 8;

    /// <summary>Whoever needs longer is stuck.</summary>
    const int MostDays = 12;

    static readonly TimeSpan Away = TimeSpan.FromDays(1) / VisitsADay - TimeSpan.FromMinutes(VisitMinutes);

    public static int Run(string[] args)
    {
        var errors = 0;
        Logger.Written += entry =>
        {
            if (entry.Level != LogLevel.Error)
                return;
            errors++;
            Console.Error.WriteLine(entry);
        };
        Console.WriteLine(LevelRecord.Header);
        var diary = Array.IndexOf(args, "--diary") is >= 0 and var at ? int.Parse(args[at + 1]) : 0;
        foreach (var level in Levels(args is [var range, ..] && char.IsDigit(range[0]) ? range : $"0-{Campaign.Levels.Count - 1}"))
        {
            var record = Play(level);
            Console.WriteLine(record);
            foreach (var minute in record.Diary(diary))
                Console.WriteLine(minute);
            if (!record.IsDone)
                errors++;
        }
        return errors == 0 ? 0 : 1;
    }

    static LevelRecord Play(int level)
    {
        var save = new MemoryStore();
        save.SetInt(PrefKeys.LevelNumber, level);
        using var game = new GameHost(save, seed: level, modules: [.. GameModules.In(), new WatchesAds()], isWatched: false);
        game.EnterLevel();
        var player = new Visitor(game);
        for (var second = 0; !player.IsDone && second < MostDays * VisitsADay * VisitMinutes * 60; second++)
        {
            if (second > 0 && second % (VisitMinutes * 60) == 0)
                Leave(game, player);
            game.Play(1);
            player.Act(second / 60d);
        }
        return new(Campaign.Level(level).Id, player.IsDone, (player.Purchases.LastOrDefault()?.Minute ?? 0) / (VisitsADay * VisitMinutes),
            game.Level!.Get<MLevelStats>().Stats.LevelStarsAmount.CurrentValue, player.Purchases);
    }

    static void Leave(GameHost game, Visitor player)
    {
        game.Runtime.Application.Pause();
        ((SimulatedTime)game.Runtime.Clock.Provider).Advance(Away);
        game.Runtime.Application.Resume();
        game.Play(2);
        player.Return();
    }

    static IEnumerable<int> Levels(string range)
    {
        var ends = range.Split('-').Select(int.Parse).ToArray();
        return Enumerable.Range(ends[0], ends[^1] - ends[0] + 1);
    }
}
