using Robot;

namespace Balance;

/// <summary>The model doesn't know what investors, quests and absences add to a level's income. The robot finds that out.</summary>
sealed class Tuner(BalanceFolder folder)
{
    const double Precision = .02;
    const int Attempts = 6;

    /// <summary>Makes the level longer or shorter until it takes its days with the managers that it asks for.</summary>
    public LevelRecord TuneLength(LevelTarget level) =>
        Tune(level, folder.GetSecondsOfIncome(level), seconds => folder.SetSecondsOfIncome(level, Math.Round(seconds)));

    /// <summary>The same by one factor on all its prices, when a player has got more to pay them with.</summary>
    public LevelRecord TunePrices(LevelTarget level) =>
        Tune(level, folder.GetPriceFactor(level), factor => folder.SetPriceFactor(level, Math.Round(factor, 3)));

    static LevelRecord Tune(LevelTarget level, double value, Action<double> set)
    {
        var (tooShort, tooLong) = (0.0, double.MaxValue);
        for (var attempt = 1; ; attempt++)
        {
            var record = Playthrough.Alone(level, new AskedCrew());
            if (Math.Abs(record.Length - 1) < Precision || !record.IsDone || attempt == Attempts)
                return record;
            (tooShort, tooLong) = record.Length < 1 ? (value, tooLong) : (tooShort, value);
            value = value / record.Length is var guess && guess > tooShort && guess < tooLong ? guess : (tooShort + tooLong) / 2;
            set(value);
        }
    }
}
