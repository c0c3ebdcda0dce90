using Engine;
using Events;
using Game;

namespace Robot;

/// <summary>
/// <c>garden [--runs 1000]</c>: digs through all of Victor's beds again and again, each time with other things in other places. Everything must fit
/// and be found, and pay once; and the shovels of a normal player must bring him as far, and as much, as they should.
/// </summary>
public static class GardenDrill
{
    /// <summary>How many shovels a normal player has: those at the start, for the jobs of four days, and for commercials.</summary>
    const int Shovels = 5 + 69 + 4 * 13 + 4 * 10;

    /// <summary>
    /// What he should find with them, worth in gems, with keys in the ground and with whole chests, which are found sooner. Most of it lies in
    /// the second golden chest.
    /// </summary>
    const double Planned = 350, PlannedWhenSimple = 410, Tolerance = .12;

    static readonly IReadOnlyDictionary<RewardId, double> Worths = new Dictionary<RewardId, double>
    {
        [RewardId.CurrencyGem] = 1, [RewardId.InvestorMoney] = 1.2, [RewardId.CurrencyBourbon] = .14, [RewardId.CurrencyHammer] = 1.5, [RewardId.CurrencyShovel] = .8,
        [RewardId.ChestCommon] = 20, [RewardId.ChestRare] = 80, [RewardId.ChestEpic] = 250,
    };

    public static int Report(string[] args)
    {
        var isFine = true;
        foreach (var isSimple in new[] { false, true })
        {
            var runs = Run(args.Option("--runs", 1000), isSimple);
            Console.WriteLine(isSimple ? "with the chests in the ground" : "with keys in the ground");
            foreach (var (bed, hits) in runs.Hits.Index())
                Console.WriteLine($"bed {bed + 1,2}: {hits.Average(),4:F1} shovels, {hits.Min()} to {hits.Max()}");
            Console.WriteLine($"{Shovels} shovels bring {runs.Worth:F0} gems' worth, {(isSimple ? PlannedWhenSimple : Planned)} planned");
            foreach (var fault in runs.Faults)
                Console.Error.WriteLine(fault);
            isFine &= runs.Faults.Count == 0;
        }
        return isFine ? 0 : 1;
    }

    /// <param name="isSimple">Whether the chests themselves lie in the ground, and not their keys.</param>
    /// <returns>What each bed took in each run, what a normal player gets of a run, and what was wrong.</returns>
    public static (IReadOnlyList<List<int>> Hits, double Worth, IReadOnlyList<string> Faults) Run(int runs, bool isSimple)
    {
        using var game = new GameHost(new MemoryStore(), seed: 1, modules: GameModules.In(), isWatched: false);
        game.EnterLevel();
        var (digs, faults, worth) = (new Excavation(() => VictorBalanceConfig.Load(isSimple)), new List<string>(), 0.0);
        var beds = digs.Numbers.Levels;
        var hits = beds.Select(_ => new List<int>()).ToList();
        for (var run = 0; run < runs; run++)
        {
            digs.Begin();
            var left = Shovels;
            foreach (var (number, bed) in beds.Index())
            {
                if (digs.Treasures.Count() != bed.Items.Count)
                    faults.Add($"run {run}, bed {number + 1}: something doesn't fit");
                var (taken, paid) = (0, new List<Reward>());
                for (Hit? hit = null; hit?.Done is null && digs.Guess() is { } cell; taken++)
                {
                    var stage = digs.Stage;
                    paid.AddRange((hit = digs.Strike(cell))!.Prizes);
                    if (--left >= 0)
                        worth += hit.Prizes.Sum(prize => Weigh(prize, stage));
                }
                hits[number].Add(taken);
                if (Sorted(paid) != Sorted([.. bed.Items.Select(item => item.Reward), .. bed.MainReward is { } chest ? new[] { chest } : []]))
                    faults.Add($"run {run}, bed {number + 1} pays {Sorted(paid)}");
            }
            if (!digs.IsOver || digs.Guess() is not null)
                faults.Add($"run {run} doesn't end with the last bed");
        }
        worth /= runs;
        var planned = isSimple ? PlannedWhenSimple : Planned;
        if (Math.Abs(worth / planned - 1) > Tolerance)
            faults.Add($"A normal player finds {worth:F0} gems' worth, and should find {planned}");
        return (hits, worth, faults);

        double Weigh(Reward prize, int stage) => prize.Type == RewardType.DiggingDetail ? 0
            : digs.Numbers.GetChest(BaseLootBoxConfig.Find(prize)?.LootBoxType ?? default, stage)?.Sum(inside => Weigh(inside, stage))
                ?? Worths[prize.ID] * int.Parse(prize.Amount);
    }

    static string Sorted(IEnumerable<Reward> rewards) => string.Join(", ", rewards.Select(reward => $"{reward.ID} x {reward.Amount}").Order());
}
