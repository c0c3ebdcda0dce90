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
folder.Write("manager_level_balance", AskedManagers.ToDocument());
folder.Write("game_balance", GameNumbers.ToDocument());
folder.Write("daily_rewards_config", DailyNumbers.ToDocument());
folder.Write("money_price_coefficients", new { List = new[] { 1 } });
foreach (var level in LevelTarget.All)
    folder.Write(level, folder.GetSecondsOfIncome(level));
return args is [_, _, var levels] ? LevelsCommand.Print(LevelsCommand.Apart(LevelTarget.In(levels), new Tuner(folder).Tune), mustKeepPace: true) : 0;
