using Game;

namespace Robot;

/// <summary><c>taps [--level N] [--seed N] [--seeds 10] [--minutes 10]</c>: taps on everything at random, on each level, and says what broke.</summary>
static class TapsCommand
{
    public static int Run(string[] args)
    {
        var levels = args.Option("--level") is { } only ? [only] : Enumerable.Range(0, Campaign.Levels.Count);
        var seeds = args.Option("--seed") is { } one ? [one] : Enumerable.Range(0, args.Option("--seeds", 10));
        var (runs, failed) = (0, 0);
        var windows = new SortedSet<string>();
        foreach (var level in levels)
            foreach (var seed in seeds)
            {
                var run = TapDrill.Run(level, seed, args.Option("--minutes", 10));
                Console.WriteLine($"level {level} seed {seed}: {run.Touches,5} touches, {run.Purchases,5} purchases, "
                    + $"{run.Windows.Count,2} kinds of windows, {run.LevelUps} level-ups, {run.Problems.Count} problems");
                foreach (var problem in run.Problems.Take(3))
                    Console.WriteLine($"  {problem}");
                windows.UnionWith(run.Windows);
                runs++;
                failed += run.Problems.Count > 0 ? 1 : 0;
            }
        Console.WriteLine($"Seen: {string.Join(", ", windows)}");
        Console.WriteLine($"{runs - failed} of {runs} runs passed");
        return failed == 0 ? 0 : 1;
    }
}
