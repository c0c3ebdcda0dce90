using Robot;

namespace Balance;

/// <summary>Lets the robot play an event again and again, until its businesses open at their hours.</summary>
sealed class EventTuner(EventFolder folder)
{
    const int Attempts = 8;

    public EventRecord Tune(EventTarget target)
    {
        var tries = new List<(EventNumbers Level, EventRecord Record)>();
        for (var level = folder.Read(target); tries.Count < Attempts && !tries.Exists(attempt => attempt.Record.IsOnTime); )
        {
            folder.Write(level);
            var record = EventRun.Play(target);
            Console.WriteLine(record);
            tries.Add((level, record));
            // An investor more or less makes hours jump: after the first guess, it comes closer in smaller steps.
            var step = tries.Count == 1 ? 1 : .5;
            level = level with { Paces = [.. level.Paces.Select((pace, station) => Math.Round(pace * Math.Pow(GetCorrection(record, station), step), 3))] };
        }
        var best = tries.MinBy(attempt => attempt.Record.Miss);
        folder.Write(best.Level with { PassIncome = [.. best.Level.PassIncome.Select((_, step) => GetPassIncome(best.Record, step + 1))] });
        return best.Record;
    }

    /// <summary>What is dearer by a half keeps a player busy for half as long again.</summary>
    static double GetCorrection(EventRecord record, int station) => Math.Clamp(
        (record.Target.Openings[station + 1] - record.Target.Openings[station]) / (record.Openings[station + 1] - record.Openings[station]), .2, 5);

    /// <summary>A normal player comes to the sixteenth step of twenty.</summary>
    static double GetPassIncome(EventRecord record, int step) => EventNumbers.Readable(record.GetEarned(EventTarget.Hours * Math.Pow(step / 16d, 1.5)));
}
