using Robot;

namespace Balance;

/// <summary>The model doesn't know what investors, quests, absences and found managers add to a level's income. The robot finds that out.</summary>
sealed class Tuner(BalanceFolder folder)
{
    const double Precision = .02;
    const int Attempts = 6, Players = 8;

    /// <summary>Prices that differ by less than this can't be compared, as one player is luckier than another.</summary>
    const double Luck = .05;

    /// <summary>When all prices rise by 1 %, a level takes longer by this many percent: at the least, and at the most.</summary>
    const double Stiffest = .4, Softest = 1.5;

    /// <summary>Makes the level longer or shorter until it takes the planned days with the managers that it asks for.</summary>
    public LevelRecord TuneLength(LevelTarget level)
    {
        var (seconds, tooShort, tooLong) = (folder.GetSecondsOfIncome(level), 0.0, double.MaxValue);
        for (var attempt = 1; ; attempt++)
        {
            var record = Playthrough.Alone(level, new AskedCrew());
            if (Math.Abs(record.Length - 1) < Precision || !record.IsDone || attempt == Attempts)
                return record;
            (tooShort, tooLong) = record.Length < 1 ? (seconds, tooLong) : (tooShort, seconds);
            seconds = seconds / record.Length is var guess && guess > tooShort && guess < tooLong ? guess : (tooShort + tooLong) / 2;
            folder.SetSecondsOfIncome(level, Math.Round(seconds));
        }
    }

    /// <summary>
    /// Lets several players go through all levels from an empty save, each with the crew that he finds. Levels that are over too soon become
    /// dearer as a whole, until each takes its days. As players keep their crew, all levels are fitted at once.
    /// </summary>
    public IReadOnlyList<IReadOnlyList<LevelRecord>> TunePrices(IReadOnlyList<LevelTarget> levels)
    {
        var before = new Dictionary<LevelTarget, (double Factor, double Length)>();
        var softness = levels.ToDictionary(level => level, _ => .6);
        for (var attempt = 1; ; attempt++)
        {
            var players = Enumerable.Range(1, Players).AsParallel().WithDegreeOfParallelism(Players)
                .Select(seed => Playthrough.InTurn(levels, new FoundCrew(), seed).ToList()).ToList();
            var lengths = levels.ToDictionary(level => level, level => players.Average(player => player.Find(record => record.Level == level)?.Length ?? double.NaN));
            Console.WriteLine($"{attempt}: {string.Join("  ", lengths.Select(level => $"{level.Key.Number} {level.Value - 1:+0%;-0%}"))}");
            if (attempt == Attempts || lengths.Values.All(length => Math.Abs(length - 1) < Precision || double.IsNaN(length)))
                return players;
            foreach (var (level, length) in lengths.Where(level => Math.Abs(level.Value - 1) >= Precision))
            {
                var factor = folder.GetPriceFactor(level);
                if (before.TryGetValue(level, out var last) && Math.Abs(Math.Log(factor / last.Factor)) > Luck)
                    softness[level] = Math.Clamp(Math.Log(length / last.Length) / Math.Log(factor / last.Factor), Stiffest, Softest);
                before[level] = (factor, length);
                folder.SetPriceFactor(level, Math.Round(factor * Math.Pow(length, -1 / softness[level]), 3));
            }
        }
    }
}
