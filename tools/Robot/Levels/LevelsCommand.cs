using System.Collections.Concurrent;
using Engine;
using Game;

namespace Robot;

/// <summary>
/// <c>--levels 0-5 [--crew asked|common|found|legend|cars] [--seed N] [--seeds N] [--diary MINUTES]</c>: plays levels to their end,
/// four visits a day, and says how long each took. The diary tells what was new in the first minutes of the game.
/// </summary>
public static class LevelsCommand
{
    /// <summary>
    /// How much longer or shorter than planned a level may take. Levels are fitted to 5 %, but even several players together are luckier one
    /// time than another.
    /// </summary>
    const double Tolerance = .1;

    static readonly Way[] Ways =
    [
        new("found", "From an empty save, with all cards that he finds", MustKeepPace: true,
            (levels, seed) => Playthrough.InTurn(levels, new FoundCrew(), seed)),
        new("common", "From an empty save, with the common cards that he finds in chests", MustKeepPace: false,
            (levels, seed) => Playthrough.InTurn(levels, new FoundCrew(ManagerRarity.Common), seed)),
        new("asked", "With just the managers that the stations ask for", MustKeepPace: false, (levels, seed) => Apart(levels, new AskedCrew(), seed)),
        new("legend", "With a legend of level 3 at the first station", MustKeepPace: false,
            (levels, seed) => Apart(levels.Where(level => level.Number > 0), new AskedCrew { HasLegend = true }, seed)),
        new("cars", "With the managers that the stations ask for, and cars in place of the vault", MustKeepPace: false,
            (levels, seed) => Apart(levels.Where(level => level.Number > 0), level => Playthrough.Alone(level, new AskedCrew(), seed, hasCars: true))),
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
        var (levels, crew) = (LevelTarget.In(range), options.SkipWhile(option => option != "--crew").ElementAtOrDefault(1));
        var seeds = Enumerable.Range(options.Option("--seed", 1), options.Option("--seeds", 1)).ToList();
        var runs = (from way in Ways where way.Name == (crew ?? way.Name) from seed in seeds select (Way: way, Seed: seed)).ToList();
        var failures = runs.Count == 0 ? 1 : 0;
        foreach (var players in runs.AsParallel().AsOrdered().Select(run => (run.Way, Records: run.Way.Play(levels, run.Seed).ToList())).GroupBy(run => run.Way, run => run.Records))
        {
            Console.WriteLine($"\n{players.Key.Title}");
            failures += Print([.. players], players.Key.MustKeepPace);
        }
        if (options.Option("--diary") is { } minutes)
            foreach (var (title, hasBreaks) in
                new[] { ("Four visits a day, with the investor's commercials", true), ("In one sitting, without commercials", false) })
            {
                Console.WriteLine($"\n{title}");
                failures += FirstMinutesReport.Print(Playthrough.FirstLevel(hasBreaks, seeds[0]), minutes);
            }
        return failures + errors == 0 ? 0 : 1;
    }

    /// <summary>
    /// Prints all levels. The result isn't 0 when a level can't be finished, takes longer or shorter than planned, or ends slowly although it
    /// must not. As one player finds better cards than another, days and waits are the averages of all.
    /// </summary>
    public static int Print(IReadOnlyList<IReadOnlyList<LevelRecord>> players, bool mustKeepPace)
    {
        var failures = 0;
        foreach (var records in players)
        {
            Console.WriteLine(LevelRecord.Header);
            foreach (var record in records)
            {
                Console.WriteLine(record + (mustKeepPace && record.EndsSlowly ? $"  ENDS SLOWLY: {record.LastWish}" : ""));
                failures += record.IsDone ? 0 : 1;
            }
        }
        if (!mustKeepPace)
            return failures;
        foreach (var level in players.SelectMany(records => records).GroupBy(record => record.Level))
        {
            var miss = level.Average(record => record.Length) - 1;
            // Only the first level, which everybody plays, must not end slowly.
            var isSlow = level.Key.Number == 0 && level.First().IsSlow(level.Average(record => record.LastWait));
            if (Math.Abs(miss) <= Tolerance && !isSlow)
                continue;
            Console.WriteLine($"Level {level.Key.Number} {(isSlow ? "ENDS SLOWLY" : $"is {miss:+0%;-0%} OFF ITS DAYS")}");
            failures++;
        }
        return failures;
    }

    /// <summary>Plays all levels at once, the longest first, so that no core waits for another.</summary>
    public static IEnumerable<LevelRecord> Apart(IEnumerable<LevelTarget> levels, Func<LevelTarget, LevelRecord> play) =>
        Partitioner.Create(levels.OrderByDescending(level => level.Days), EnumerablePartitionerOptions.NoBuffering)
            .AsParallel().Select(play).ToList().OrderBy(record => record.Level.Number);

    static IEnumerable<LevelRecord> Apart(IEnumerable<LevelTarget> levels, ICrew crew, int seed) =>
        Apart(levels, level => Playthrough.Alone(level, crew, seed));

    sealed record Way(string Name, string Title, bool MustKeepPace, Func<IReadOnlyList<LevelTarget>, int, IEnumerable<LevelRecord>> Play);
}
