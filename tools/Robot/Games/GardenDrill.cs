using Engine;
using Events;
using Game;

namespace Robot;

/// <summary>
/// <c>garden [--runs 1000]</c>: digs through all of Victor's beds again and again, each time with other things in other places. Everything must fit
/// and be found, and pay once.
/// </summary>
public static class GardenDrill
{
    public static int Report(string[] args)
    {
        var runs = Run(args.Option("--runs", 1000));
        foreach (var (bed, hits) in runs.Hits.Index())
            Console.WriteLine($"bed {bed + 1,2}: {hits.Average(),4:F1} shovels, {hits.Min()} to {hits.Max()}");
        foreach (var fault in runs.Faults)
            Console.Error.WriteLine(fault);
        return runs.Faults.Count == 0 ? 0 : 1;
    }

    /// <returns>What each bed took in each run, and what was wrong.</returns>
    public static (IReadOnlyList<List<int>> Hits, IReadOnlyList<string> Faults) Run(int runs)
    {
        using var game = new GameHost(new MemoryStore(), seed: 1, modules: GameModules.In(), isWatched: false);
        game.EnterLevel();
        var (digs, faults) = (new Excavation(), new List<string>());
        var beds = digs.Numbers.Levels;
        var hits = beds.Select(_ => new List<int>()).ToList();
        for (var run = 0; run < runs; run++)
        {
            digs.Begin();
            foreach (var (number, bed) in beds.Index())
            {
                if (digs.Treasures.Count() != bed.Items.Count)
                    faults.Add($"run {run}, bed {number + 1}: something doesn't fit");
                var (taken, paid) = (0, new List<Reward>());
                for (Hit? hit = null; hit?.Done is null && digs.Guess() is { } cell; taken++)
                    paid.AddRange((hit = digs.Strike(cell))!.Prizes);
                hits[number].Add(taken);
                if (Sorted(paid) != Sorted([.. bed.Items.Select(item => item.Reward), .. bed.MainReward is { } chest ? new[] { chest } : []]))
                    faults.Add($"run {run}, bed {number + 1} pays {Sorted(paid)}");
            }
            if (!digs.IsOver || digs.Guess() is not null)
                faults.Add($"run {run} doesn't end with the last bed");
        }
        return (hits, faults);
    }

    static string Sorted(IEnumerable<Reward> rewards) => string.Join(", ", rewards.Select(reward => $"{reward.ID} x {reward.Amount}").Order());
}
