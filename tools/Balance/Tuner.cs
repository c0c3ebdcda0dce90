using Robot;

namespace Balance;

/// <summary>The model doesn't know what investors, quests and absences add to a level's income. The robot finds that out.</summary>
sealed class Tuner(BalanceFolder folder)
{
    const double Precision = .02;
    const int Attempts = 6;

    /// <summary>Makes the level dearer or cheaper until it takes its days with the managers that it asks for.</summary>
    public LevelRecord Tune(LevelTarget level)
    {
        var (seconds, tooShort, tooLong) = (folder.GetSecondsOfIncome(level), 0.0, double.MaxValue);
        for (var attempt = 1; ; attempt++)
        {
            var record = Playthrough.Alone(level, new AskedCrew());
            if (Math.Abs(record.Length - 1) < Precision || !record.IsDone || attempt == Attempts)
                return record;
            (tooShort, tooLong) = record.Length < 1 ? (seconds, tooLong) : (tooShort, seconds);
            seconds = Math.Round(seconds / record.Length is var guess && guess > tooShort && guess < tooLong ? guess : (tooShort + tooLong) / 2);
            folder.Write(level, seconds);
        }
    }
}
