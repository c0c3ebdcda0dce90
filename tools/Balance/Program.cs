using Balance;
using Robot;

// dotnet run -c Release --project tools/Balance -- assets/balance
//     Writes all balance documents anew. Each level keeps the length that it was tuned to.
// dotnet run -c Release --project tools/Balance -- assets/balance --tune 0-6
//     Also lets the robot play these levels until each takes as long as it should.
if (args is not ([_] or [_, "--tune", _]))
{
    Console.Error.WriteLine("Say into which folder to write: assets/balance [--tune 0-6]");
    return 1;
}

var folder = new BalanceFolder(args[0]);
folder.Write("manager_level_balance", ManagerNumbers.ToDocument());
folder.Write("game_balance", ManagerNumbers.ToGameDocument());
folder.Write("daily_rewards_config", DailyNumbers.ToDocument());
folder.Write("money_price_coefficients", new { List = new[] { 1 } });
foreach (var level in LevelTarget.All)
    folder.Write(level, folder.GetSecondsOfIncome(level));
return args is [_, _, var levels] ? LevelsCommand.Print(LevelTarget.In(levels).AsParallel().AsOrdered().Select(Tune), mustKeepPace: true) : 0;

// The model doesn't know what investors, quests and absences add. The robot finds that out.
LevelRecord Tune(LevelTarget level)
{
    // A little too long with the managers that it asks for: those that chests bring are a little better. The lessons' are the same for all.
    var aim = level.Number == 0 ? 1 : 1.028;
    const double precision = .015;
    const int attempts = 6;
    var (seconds, tooShort, tooLong) = (folder.GetSecondsOfIncome(level), 0.0, double.MaxValue);
    for (var attempt = 1; ; attempt++)
    {
        var record = Playthrough.Alone(level, new AskedCrew());
        if (Math.Abs(record.Length - aim) < precision || !record.IsDone || attempt == attempts)
            return record;
        (tooShort, tooLong) = record.Length < aim ? (seconds, tooLong) : (tooShort, seconds);
        seconds = Math.Round(seconds * aim / record.Length is var guess && guess > tooShort && guess < tooLong ? guess : (tooShort + tooLong) / 2);
        folder.Write(level, seconds);
    }
}
