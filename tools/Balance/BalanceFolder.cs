using System.Text.Json.Nodes;
using Game;
using Robot;

namespace Balance;

/// <summary>Where the documents go.</summary>
sealed class BalanceFolder(string path)
{
    /// <summary>What a day of play earns, in seconds of income, as a first guess for a level that was never tuned.</summary>
    const double UsualDay = 4800;

    /// <summary>What everything on a level costs together, in seconds of its income. Its document remembers that.</summary>
    public double GetSecondsOfIncome(LevelTarget level) =>
        Path.Combine(path, NameOf(level) + ".json") is var file && File.Exists(file) && JsonNode.Parse(File.ReadAllText(file))!["_secondsOfIncome"] is { } seconds
            ? (double)seconds
            : level.Days * UsualDay;

    public void Write(LevelTarget level, double secondsOfIncome) => Write(NameOf(level), LevelNumbers.Find(level, secondsOfIncome).ToDocument(secondsOfIncome));

    public void Write(string name, object document)
    {
        Document.Write(Path.Combine(path, name + ".json"), document);
        // The robot reads what lies beside the program.
        Document.Write(Path.Combine(AppContext.BaseDirectory, "assets/balance", name + ".json"), document);
    }

    static string NameOf(LevelTarget level) => $"core_level_balance_{level.Number / Campaign.Levels.Count}_{level.Number % Campaign.Levels.Count}";
}
