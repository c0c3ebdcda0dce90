using System.Text.Json;
using Engine;

namespace Game;

/// <summary>
/// The balance document of an event's level. Its stations, upgrades and investors are the campaign's own machinery, fed
/// with other numbers. Each feature that an event has besides keeps its part of the document in a file of its own.
/// </summary>
public sealed partial class LevelEventBalanceConfig : ILevelBalanceConfig
{
    /// <summary>Documents for an older game can't be used.</summary>
    const int ProjectCodeVersion = 0;

    readonly int _cfV = 0;
    readonly int _cdV = 0;

    readonly double _stM = 0;
    readonly int _mxB = 0;
    readonly List<int> _initSt = [];
    readonly List<int> _stages = [];
    readonly List<LevelUpgradeCsvData> _lvlUpg = [];
    readonly List<Pair<StationType, float>> _durs = [];
    readonly List<string> _unlockPrices = [];
    readonly double _a = 0, _b = 0, _c = 0;
    readonly List<double> _addC = [];
    readonly List<int> _starMult = [];
    readonly List<LevelEventIncomeBalancePair> _balP = [];
    readonly int _stDel = 0;
    readonly List<LevelEventInvestorConfigPair> _inv = [];
    readonly double _minInvstr = 0;
    readonly List<Pair<LootBoxType, LevelEventLootParameters>> _lootBx = [];

    [NotSaved] IReadOnlyList<StationId> _stations = [];

    /// <param name="stations">The level's stations in build order.</param>
    /// <exception cref="InvalidDataException">The text is no balance document, or lacks something that the level needs.</exception>
    public static LevelEventBalanceConfig Read(string text, IReadOnlyList<StationId> stations)
    {
        try
        {
            var config = Records.FromText<LevelEventBalanceConfig>(text);
            config._stations = stations;
            var report = new BalanceReport();
            config.Check(report);
            return report.HasErrors ? throw new InvalidDataException(string.Join("; ", report.Errors)) : config;
        }
        catch (JsonException error)
        {
            throw new InvalidDataException(error.Message, error);
        }
    }

    public int ConfigVersion => _cfV;

    public SafeDouble StartMoney => _stM.AsSafeDouble();
    public int MaxBuildingsLevel => _mxB;
    public IReadOnlyList<int> StarLevelsInitial => _initSt;

    /// <summary>An event's level has one step: all of it is open from the first day.</summary>
    [field: NotSaved] public StarsConfig StarsConfig => field ??= new(_initSt, [0, int.MaxValue]);
    [field: NotSaved] public IReadOnlyList<BuildingUnlockLevelData> BuildingUnlockData =>
        field ??= [new() { MaxLevel = _mxB, NewStations = [.. _stations.Select(station => station.Type)] }];
    public IReadOnlyList<int> Stages => _stages;
    [field: NotSaved] public IReadOnlyList<LevelUpgradeInfo> LevelUpgrades => field ??= [.. _lvlUpg.Select(row => row.ToInfo())];

    /// <summary>What the investor pays at least; 0 when the price of the second station decides.</summary>
    public SafeDouble MinInvestor => _minInvstr.AsSafeDouble();
    public int StartCurrencyInvestorDelay => _stDel;
    public IEnumerable<CurrencyInvestorStep> InvestorConfigs => _inv.Select(step => new CurrencyInvestorStep(step._g, step._a, step._c));

    /// <summary>Null for a chest that holds the same here as anywhere.</summary>
    public IChestLootParameters? GetLootParameters(LootBoxType chest) => _lootBx.Find(pair => pair.Key == chest)?.Value;

    public float GetStationDuration(int station) => _durs.Find(pair => pair.Key == _stations[station].Type)!.Value;

    /// <summary>What the next level of a station costs; at level 0, to open it.</summary>
    public SafeDouble GetPrice(int station, int level) => level == 0
        ? DoubleConverter.PrettyStringToDouble(_unlockPrices[station]).AsSafeDouble()
        : (Math.Round(_c + _a * Math.Exp(_b * level)) * _addC[station]).AsSafeDouble();

    /// <summary>What one service brings: evenly more with each level, and by a leap at some.</summary>
    public SafeDouble GetProfit(int station, int level)
    {
        var profit = (_balP[station]._s * level).AsSafeDouble();
        // The first leap is the station's first day, which has none.
        for (var i = 1; i < _starMult.Count && _starMult[i] <= level; i++)
            profit *= _balP[station]._m[i].AsSafeDouble();
        return profit;
    }

    /// <summary>The factor of the leap at a level; 1 where there is none.</summary>
    public float GetStarMultiplier(int station, int level) => _starMult.IndexOf(level) is > 0 and var leap ? _balP[station]._m[leap] : 1;

    void Check(BalanceReport report)
    {
        Require(_cdV >= ProjectCodeVersion, $"is for code version {_cdV}");
        Require(_stM > 0 && _mxB > 0, "has no start money or highest level");
        Require(_stages is [1, ..] && _initSt.Count > 0, "has no stages or star levels");
        for (var i = 0; i < _stations.Count; i++)
            Require(
                _durs.Exists(pair => pair.Key == _stations[i].Type && pair.Value > 0) && i < _unlockPrices.Count && i < _addC.Count
                    && _balP.ElementAtOrDefault(i) is { _s: > 0 } pair && pair._m.Count >= _starMult.Count,
                $"lacks numbers of {_stations[i]}");
        try
        {
            Require(_lvlUpg.All(row => row.ToInfo() is var upgrade && (row.Par0.Length == 0 || _stations.Contains(upgrade.Station))),
                "has upgrades for stations that aren't there");
        }
        catch (Exception error) when (error is FormatException or ArgumentException)
        {
            report.AddError($"has an upgrade that can't be read: {error.Message}");
        }
        CheckManagers(report);
        CheckRewards(report);

        void Require(bool isSo, string complaint)
        {
            if (!isSo)
                report.AddError($"event balance {_cfV} {complaint}");
        }
    }
}

/// <summary>Income of one station, in the short names of event documents.</summary>
sealed class LevelEventIncomeBalancePair
{
    public double _s;
    public List<int> _m = [];
}

/// <summary>A step of the investor who pays in the event's currency.</summary>
sealed class LevelEventInvestorConfigPair
{
    public int _g, _a, _c;
}
