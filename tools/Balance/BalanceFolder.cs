using System.Text.Json.Nodes;
using Game;
using Robot;

namespace Balance;

/// <summary>The folder to which the balance documents are written. Several levels may be tuned at once.</summary>
sealed class BalanceFolder
{
    /// <summary>What a day of play earns, in seconds of income, as a first guess for a level that was never tuned.</summary>
    const double UsualDay = 3200;

    const string PriceFactors = "money_price_coefficients";

    readonly string _path;
    readonly double[] _priceFactors;
    readonly Lock _lock = new();

    public BalanceFolder(string path)
    {
        _path = path;
        var known = Read(PriceFactors)?["List"]!.AsArray().Select(factor => (double)factor!).ToList() ?? [];
        _priceFactors = [.. LevelTarget.All.Select((_, index) => known.ElementAtOrDefault(index) is > 0 and var factor ? factor : 1)];
    }

    /// <summary>What everything on a level costs together, in seconds of its income, as its document remembers it.</summary>
    public double GetSecondsOfIncome(LevelTarget level) => Read(NameOf(level))?["_secondsOfIncome"] is { } seconds ? (double)seconds : level.Days * UsualDay;

    /// <summary>How much dearer everything is, to make up for what players get from other features: see <see cref="Habits"/>.</summary>
    public double GetPriceFactor(LevelTarget level) => _priceFactors[level.Number];

    /// <exception cref="InvalidDataException">The game would refuse the document, as something in it can't be reached.</exception>
    public void SetSecondsOfIncome(LevelTarget level, double seconds)
    {
        var document = LevelDocument.Of(LevelNumbers.Find(level, seconds), seconds, GetPriceFactor(level), _priceFactors[level.Index]);
        CoreLevelBalanceConfig.CreateReport(Document.ToText(document), [.. Campaign.Level(level.Number).Plots.Select(plot => plot.Business)]).ThrowIfErrors();
        Write(NameOf(level), document);
        if (level.Number == 0)
            Write("manager_onboarding_balance", document);
    }

    public void SetPriceFactor(LevelTarget level, double factor)
    {
        _priceFactors[level.Number] = factor;
        WritePriceFactors();
        SetSecondsOfIncome(level, GetSecondsOfIncome(level));
    }

    public void WritePriceFactors() => Write(PriceFactors, new { List = _priceFactors });

    public void Write(string name, object document)
    {
        // The robot reads the copy beside the program, so both are written.
        foreach (var folder in new[] { _path, Path.Combine(AppContext.BaseDirectory, "assets/balance") })
            lock (_lock)
            {
                // Another level's robot may be reading the file, so the new one takes its place at once.
                var file = Path.Combine(folder, name + ".json");
                File.WriteAllText(file + ".new", Document.ToText(document));
                File.Move(file + ".new", file, overwrite: true);
            }
    }

    /// <summary>Null for a document that was never written.</summary>
    public JsonNode? Read(string name) => Path.Combine(_path, name + ".json") is var file && File.Exists(file) ? JsonNode.Parse(File.ReadAllText(file)) : null;

    static string NameOf(LevelTarget level) => $"core_level_balance_{level.Round}_{level.Index}";
}
