using Balance;
using Game;

// dotnet run --project tools/Balance -- assets/balance
// Writes the balance documents of all levels and prints how a player comes through them.
if (args is not [var folder])
{
    Console.Error.WriteLine("Say into which folder to write: assets/balance");
    return 1;
}

// How far stations go on each level, and how many days it takes.
LevelTarget[] targets = [new(100, 1), new(100, 1.5), new(100, 2), new(100, 2.5), new(125, 3), new(150, 4)];

var levels = Campaign.Levels.Zip(targets).Select((level, index) => LevelNumbers.Find(level.First, index, level.Second)).ToList();
for (var i = 0; i < levels.Count; i++)
    Document.Write(Path.Combine(folder, $"core_level_balance_0_{i}.json"), levels[i].ToDocument());
Document.Write(Path.Combine(folder, "manager_level_balance.json"), ManagerNumbers.ToDocument(Campaign.Levels));
Document.Write(Path.Combine(folder, "game_balance.json"), ManagerNumbers.ToGameDocument());
Document.Write(Path.Combine(folder, "money_price_coefficients.json"), new { List = new[] { 1 } });

Console.WriteLine("level                  hours  purchases  longest wait in each third, s");
foreach (var level in levels)
    Console.WriteLine(level.Summary);
return 0;
