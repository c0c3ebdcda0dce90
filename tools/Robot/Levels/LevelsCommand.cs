using Engine;
using Game;

namespace Robot;

/// <summary><c>levels [0-2] [--diary MINUTES]</c>: plays levels to their end, four visits a day, and says how long each took.</summary>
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
        Console.WriteLine(LevelRecord.Header);
        var diary = Array.IndexOf(args, "--diary") is >= 0 and var at ? int.Parse(args[at + 1]) : 0;
        foreach (var level in Levels(args is [var range, ..] && char.IsDigit(range[0]) ? range : $"0-{Campaign.Levels.Count - 1}"))
        {
            var record = Playthrough.Run(level);
            Console.WriteLine(record);
            foreach (var minute in record.Diary(diary))
                Console.WriteLine(minute);
            if (!record.IsDone)
                errors++;
        }
        return errors == 0 ? 0 : 1;
    }

    static IEnumerable<int> Levels(string range)
    {
        var ends = range.Split('-').Select(int.Parse).ToArray();
        return Enumerable.Range(ends[0], ends[^1] - ends[0] + 1);
    }
}
