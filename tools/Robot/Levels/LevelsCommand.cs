using Engine;
using Game;

namespace Robot;

/// <summary>
/// <c>--levels 0-5 [--crew asked|found|common|legend] [--seed N] [--diary MINUTES]</c>: plays levels to their end, four visits
/// a day, and says how long each took. The diary tells what was new in the first minutes of the game.
/// </summary>
public static class LevelsCommand
{
    /// <summary>By so much a level may miss its days.</summary>
    const double Tolerance = .05;

    /// <summary>Minutes that a new player may be left without anything new.</summary>
    const double LongestLull = 2;

    static readonly Way[] Ways =
    [
        new("asked", "With just the managers that the stations ask for", (levels, seed) => Apart(levels, new AskedCrew(), seed)),
        new("found", "From an empty save, with the managers that he finds in chests", (levels, seed) => Playthrough.InTurn(levels, new FoundCrew(), seed)),
        new("common", "The same, with common cards only", (levels, seed) => Playthrough.InTurn(levels, new FoundCrew(ManagerRarity.Common), seed)),
        new("legend", "With a legend of level 3 at the first station", (levels, seed) => Apart(levels.Where(level => level.Number > 0), new AskedCrew { HasLegend = true }, seed)),
    ];

    public static int Run(string range, string[] options)
    {
        var errors = 0;
        Logger.Written += entry =>
        {
            if (entry.Level != LogLevel.Error)
                return;
            Interlocked.Increment(ref errors);
            Console.Error.WriteLine(entry);
        };
        var (levels, seed, diary) = (LevelTarget.In(range), int.Parse(Option("--seed") ?? "1"), int.Parse(Option("--diary") ?? "0"));
        var ways = Ways.Where(way => way.Name == (Option("--crew") ?? way.Name)).ToList();
        foreach (var (way, records) in ways.AsParallel().AsOrdered().Select(way => (way, way.Play(levels, seed).ToList())))
        {
            Console.WriteLine($"\n{way.Title}");
            errors += Print(records, mustKeepPace: way == Ways[0]);
            if (diary > 0 && way == ways[0] && records is [{ Level.Number: 0 } first, ..])
                errors += Print(first.Diary, diary);
        }
        if (diary > 0 && levels is [{ Number: 0 }, ..])
        {
            Console.WriteLine("\nIn one sitting, without commercials");
            errors += Print(Playthrough.FirstSitting(diary, seed), diary);
        }
        return errors == 0 && ways.Count > 0 ? 0 : 1;

        string? Option(string name) => options.SkipWhile(option => option != name).ElementAtOrDefault(1);
    }

    /// <summary>Not 0 when a level can't be finished, or misses its days though it must not.</summary>
    public static int Print(IEnumerable<LevelRecord> records, bool mustKeepPace)
    {
        Console.WriteLine(LevelRecord.Header);
        var failures = 0;
        foreach (var record in records)
        {
            var isOff = mustKeepPace && Math.Abs(record.Length - 1) > Tolerance;
            Console.WriteLine(record + (isOff ? "  OFF ITS DAYS" : ""));
            failures += isOff || !record.IsDone ? 1 : 0;
        }
        return failures;
    }

    static int Print(Diary diary, int minutes)
    {
        foreach (var minute in diary.Read(minutes))
            Console.WriteLine(minute);
        Console.WriteLine($"Nothing new for {diary.LongestLull(minutes):F1} minutes at most");
        return diary.LongestLull(minutes) > LongestLull ? 1 : 0;
    }

    static IEnumerable<LevelRecord> Apart(IEnumerable<LevelTarget> levels, ICrew crew, int seed) =>
        levels.AsParallel().AsOrdered().Select(level => Playthrough.Alone(level, crew, seed));

    sealed record Way(string Name, string Title, Func<IReadOnlyList<LevelTarget>, int, IEnumerable<LevelRecord>> Play);
}
