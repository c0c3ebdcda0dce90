namespace Game;

/// <summary>What managers mean on one level: prices grow with what they earn, and stations ask for good ones. Servers send it in short names.</summary>
public sealed class ManagerLevelBalanceConfig
{
    /// <summary>What a station asks for that has no rule of its own.</summary>
    static readonly AutomationRequirement Usual = new(3, ManagerRarity.Rare);

    [ShortName("mch")] readonly ManagerCoefficientHolder _managerCoefficientHolder = new();
    [ShortName("lac")] readonly LevelAutomatisationConfig _levelAutomatisationConfig = new();

    /// <summary>For a level whose managers make nothing dearer.</summary>
    internal static ManagerLevelBalanceConfig Asking(IEnumerable<ManagerAutomatisationPair> pairs)
    {
        var config = new ManagerLevelBalanceConfig();
        config._levelAutomatisationConfig.Pairs.AddRange(pairs);
        return config;
    }

    /// <summary>The factor on all prices of a station.</summary>
    /// <param name="station">The station's place in build order.</param>
    public double GetManagerCoefficient(int station, bool renovated) => _managerCoefficientHolder.Get(renovated) is [_, ..] factors ? factors[station] : 1;

    /// <summary>What a manager has to be to collect a station's income.</summary>
    public AutomationRequirement GetCurrentAutomatisationParameters(StationType station, bool renovated) =>
        _levelAutomatisationConfig.Pairs.Find(pair => pair.StationType == station)?.Get(renovated) ?? Usual;

    /// <summary>Whether every station has its price factors.</summary>
    public bool IsCompleteFor(IReadOnlyList<StationId> stations) =>
        new[] { false, true }.All(renovated => _managerCoefficientHolder.Get(renovated).TakeWhile(factor => factor > 0).Count() >= stations.Count);
}

/// <summary>Factors by station, in build order.</summary>
sealed class ManagerCoefficientHolder
{
    [ShortName("rmc")] readonly List<double> _renovatedMainCoefficient = [];
    [ShortName("nrmc")] readonly List<double> _nonRenovatedMainCoefficient = [];

    public IReadOnlyList<double> Get(bool renovated) => renovated ? _renovatedMainCoefficient : _nonRenovatedMainCoefficient;
}

sealed class LevelAutomatisationConfig
{
    [ShortName("p")] public List<ManagerAutomatisationPair> Pairs { get; } = [];
}
