using System.Text.Json.Nodes;
using Game;
using Robot;

namespace Balance;

/// <summary>Where the documents go.</summary>
sealed class BalanceFolder(string path)
{
    /// <summary>What a day of play earns, in seconds of income, as a first guess for a level that was never tuned.</summary>
    const double UsualDay = 3200;

    /// <summary>What everything on a level costs together, in seconds of its income. Its document remembers that.</summary>
    public double GetSecondsOfIncome(LevelTarget level) =>
        Path.Combine(path, NameOf(level) + ".json") is var file && File.Exists(file)
            && JsonNode.Parse(File.ReadAllText(file))!["_secondsOfIncome"] is { } seconds
            ? (double)seconds
            : level.Days * UsualDay;

    /// <exception cref="InvalidDataException">The game would refuse the document: something in it is out of reach.</exception>
    public void Write(LevelTarget level, double secondsOfIncome)
    {
        var document = LevelDocument.Of(LevelNumbers.Find(level, secondsOfIncome), secondsOfIncome);
        CoreLevelBalanceConfig.CreateReport(Document.ToText(document), [.. Campaign.Level(level.Number).Plots.Select(plot => plot.Business)]).ThrowIfErrors();
        Write(NameOf(level), document);
        if (level.Number == 0)
            Write("manager_onboarding_balance", document);
    }

    public void Write(string name, object document)
    {
        // The robot reads what lies beside the program.
        foreach (var folder in new[] { path, Path.Combine(AppContext.BaseDirectory, "assets/balance") })
            File.WriteAllText(Path.Combine(folder, name + ".json"), Document.ToText(document));
    }

    static string NameOf(LevelTarget level) => $"core_level_balance_{level.Round}_{level.Index}";
}
