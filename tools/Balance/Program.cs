using Balance;
using Game;
using Robot;

// dotnet run -c Release --project tools/Balance -- assets/balance
// Writes the balance documents of all levels and lets the robot play them until each takes as long as it should.
if (args is not [var folder])
{
    Console.Error.WriteLine("Say into which folder to write: assets/balance");
    return 1;
}

// How far stations go on each level, and how many days it takes.
LevelTarget[] targets = [new(100, 1), new(100, 1.5), new(100, 2), new(100, 2.5), new(125, 3), new(150, 4)];

Write("manager_level_balance", ManagerNumbers.ToDocument(Campaign.Levels));
Write("game_balance", ManagerNumbers.ToGameDocument());
Write("money_price_coefficients", new { List = new[] { 1 } });
Console.WriteLine(LevelRecord.Header);
for (var i = 0; i < targets.Length; i++)
    Console.WriteLine(Tune(i, targets[i]));
return 0;

LevelRecord Tune(int index, LevelTarget target)
{
    const double precision = .02;
    // A first guess of what a player earns a day, in seconds of income.
    var day = 3000.0;
    for (var attempt = 1; ; attempt++)
    {
        Write($"core_level_balance_0_{index}", LevelNumbers.Find(Campaign.Levels[index], index, target, target.Days * day).ToDocument());
        var record = Playthrough.Run(index);
        var length = record.Days / target.Days;
        if (Math.Abs(length - 1) < precision || attempt == 6)
            return record;
        day /= length;
    }
}

void Write(string name, object document)
{
    Document.Write(Path.Combine(folder, name + ".json"), document);
    // The robot reads what lies beside the program.
    Document.Write(Path.Combine(AppContext.BaseDirectory, "assets/balance", name + ".json"), document);
}
