using Robot;

namespace Balance;

/// <summary>Lets the robot play an event again and again, until its businesses open at their hours.</summary>
sealed class EventTuner(EventFolder folder)
{
    const int Attempts = 8;

    public EventRecord Tune(EventTarget target)
    {
        for (var attempt = 1; ; attempt++)
        {
            var (level, record) = (folder.Read(target), EventRun.Play(target));
            Console.WriteLine(record);
            if (record.IsOnTime || attempt == Attempts)
            {
                folder.Write(level with { PassIncome = [.. level.PassIncome.Select((_, step) => GetPassIncome(record, step + 1))] });
                return record;
            }
            folder.Write(level with { Paces = [.. level.Paces.Select((pace, station) => Math.Round(pace * GetCorrection(record, station), 3))] });
        }
    }

    /// <summary>What is dearer by a half keeps a player busy for half as long again.</summary>
    static double GetCorrection(EventRecord record, int station) => Math.Clamp(
        (record.Target.Openings[station + 1] - record.Target.Openings[station]) / (record.Openings[station + 1] - record.Openings[station]), .2, 5);

    /// <summary>A normal player comes to the sixteenth step of twenty.</summary>
    static double GetPassIncome(EventRecord record, int step) => EventNumbers.Readable(record.GetEarned(EventTarget.Hours * Math.Pow(step / 16d, 1.5)));
}
