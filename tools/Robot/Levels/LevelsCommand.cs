using Engine;
using Game;

namespace Robot;

/// <summary><c>levels [0-2] [--minutes 60]</c>: the whole game, as it is played, in each level. So far the robot only watches.</summary>
static class LevelsCommand
{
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
        var minutes = Array.IndexOf(args, "--minutes") is >= 0 and var at ? int.Parse(args[at + 1]) : 60;
        foreach (var level in Levels(args is [var range, ..] && char.IsDigit(range[0]) ? range : $"0-{Campaign.Levels.Count - 1}"))
            Console.WriteLine(Play(level, minutes));
        return errors == 0 ? 0 : 1;
    }

    static string Play(int level, int minutes)
    {
        var save = new MemoryStore();
        save.SetInt(PrefKeys.LevelNumber, level);
        using var game = new GameHost(save, seed: level, isWatched: false);
        game.EnterLevel();
        var money = game.Level!.Get<MLevelStats>().Stats.Money;
        var start = TimeProvider.System.GetTimestamp();
        var before = money.CurrentValue;
        game.Play(minutes * 60);
        var seconds = TimeProvider.System.GetElapsedTime(start).TotalSeconds;
        return $"level {level,2}  {minutes} min  earned {(money.CurrentValue - before).ToPrettyString(),8}  {minutes * 60 / seconds,5:0} times as fast as real time";
    }

    static IEnumerable<int> Levels(string range)
    {
        var ends = range.Split('-').Select(int.Parse).ToArray();
        return Enumerable.Range(ends[0], ends[^1] - ends[0] + 1);
    }
}
