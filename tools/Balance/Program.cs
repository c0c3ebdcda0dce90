using Balance;
using Robot;

// dotnet run -c Release --project tools/Balance -- assets/balance
//     Writes all balance documents anew. Each level keeps the length that it was tuned to.
// dotnet run -c Release --project tools/Balance -- assets/balance --prices 1-18
//     A feature came that pays players something, and its line in Habits says so: makes these levels so much dearer that each takes
//     its days again. Levels that were begun keep their prices.
// dotnet run -c Release --project tools/Balance -- assets/balance --lengths 0-18
//     The levels themselves have changed: lets the robot play them until each takes as long as it should. 18 begins the second round.
// dotnet run -c Release --project tools/Balance -- assets/balance --events tanks
//     Lets the robot play the level of this event until its businesses open at their hours. The names are those of EventTarget.
if (args is not ([_] or [_, "--prices" or "--lengths" or "--events", _]))
{
    Console.Error.WriteLine("Say into which folder to write: assets/balance [--prices 1-18 | --lengths 0-18 | --events NAME]");
    return 1;
}

var folder = new BalanceFolder(args[0]);
folder.Write("manager_level_balance", AskedManagers.ToDocument());
folder.Write("game_balance", GameNumbers.ToDocument());
folder.Write("daily_rewards_config", DailyNumbers.ToDocument());
folder.Write("fuel_orders_balance", OrdersNumbers.ToDocument());
var events = new EventFolder(folder);
foreach (var target in EventTarget.All)
    events.Write(target);
// Documents of events that are played beside the campaign. Each feature has a file for them in the folder Events, and its place in this line.
foreach (var (name, document) in new[] { Exchanges.All, QuestsBeside.All, SaucerPass.All, FestivalSteps.All,
    BoardGame.All, CardDecks.All, GoldMines.All, VictorsBeds.All }.SelectMany(documents => documents))
    folder.Write(name, document);
folder.WritePriceFactors();
foreach (var level in LevelTarget.All)
    folder.SetSecondsOfIncome(level, folder.GetSecondsOfIncome(level));
if (args is not [_, var what, var levels])
    return 0;
if (what == "--events")
    return new EventTuner(events).Tune(EventTarget.All.Single(target => target.Name == levels)).IsOnTime ? 0 : 1;
var tuner = new Tuner(folder);
return LevelsCommand.Print(what == "--prices" ? tuner.TunePrices(LevelTarget.In(levels)) : [[.. LevelsCommand.Apart(LevelTarget.In(levels), tuner.TuneLength)]], mustKeepPace: true);
