using Robot;

namespace Balance;

/// <summary>Lets the robot play an event again and again, until its businesses open at their hours.</summary>
sealed class EventTuner(EventFolder folder)
{
    const int Attempts = 10;

    public EventRecord Tune(EventTarget target)
    {
        var tries = new List<Attempt>();
        for (var level = folder.Read(target); tries.Count < Attempts && !tries.Exists(attempt => attempt.Record.IsOnTime); )
        {
            folder.Write(level);
            var record = EventRun.Play(target);
            Console.WriteLine(record);
            tries.Add(new(level, record));
            level = level with { Paces = [.. level.Paces.Select((_, station) => Math.Round(GetPace(tries, station), 3))] };
        }
        var best = tries.MinBy(attempt => attempt.Record.Miss)!;
        folder.Write(best.Level with { PassIncome = [.. best.Level.PassIncome.Select((_, step) => GetPassIncome(best.Record, step))] });
        return best.Record;
    }

    /// <summary>
    /// How much dearer a business has to be. Prices that are half as high again keep a player busy for half as long again. But an investor who
    /// comes just in time can save him hours: once a business was both too cheap and too dear, the middle between the two is tried.
    /// </summary>
    static double GetPace(List<Attempt> tries, int station)
    {
        const double closeEnough = .05;
        var (pace, missing) = (tries[^1].Level.Paces[station], tries[^1].GetMissing(station));
        if (Math.Abs(missing - 1) < closeEnough)
            return pace;
        var cheap = tries.Where(attempt => attempt.GetMissing(station) > 1).Select(attempt => attempt.Level.Paces[station]).DefaultIfEmpty().Max();
        var dear = tries.Where(attempt => attempt.GetMissing(station) < 1).Select(attempt => attempt.Level.Paces[station]).DefaultIfEmpty().Min();
        return cheap > 0 && cheap < dear ? Math.Sqrt(cheap * dear) : pace * Math.Clamp(missing, .2, 5);
    }

    /// <summary>How much a player earns until he is meant to reach a step of the pass. A normal player comes to the sixteenth of twenty.</summary>
    /// <param name="step">The step's number. The first is 0, and comes at once.</param>
    static double GetPassIncome(EventRecord record, int step) => EventNumbers.Readable(record.GetEarned(EventTarget.Hours * Math.Pow(step / 15d, 1.5)));

    sealed record Attempt(EventNumbers Level, EventRecord Record)
    {
        /// <summary>How much longer the next business should take, as a factor.</summary>
        public double GetMissing(int station) =>
            (Record.Target.Openings[station + 1] - Record.Target.Openings[station]) / (Record.Openings[station + 1] - Record.Openings[station]);
    }
}
