using System.Collections;

namespace OldSaves;

/// <summary>A card that a player is owed.</summary>
readonly record struct ManagerCompensationTuple(ManagerStationType StationType, ManagerRarity Rarity, int Level)
{
    public override string ToString() => $"MCT: {Rarity} of {StationType} at {Level}";
}

/// <summary>The cards that a player is owed: one of each trade and rarity, at the highest level that any station asked of it.</summary>
sealed class OwedManagers : IEnumerable<ManagerCompensationTuple>
{
    readonly OrderedDictionary<(ManagerStationType Trade, ManagerRarity Rarity), int> _levels = [];

    /// <param name="level">Below 0 nothing is owed.</param>
    public void Add(ManagerStationType trade, ManagerRarity rarity, int level)
    {
        if (level >= 0)
            _levels[(trade, rarity)] = Math.Max(level, _levels.GetValueOrDefault((trade, rarity)));
    }

    /// <summary>The card that collects the income of a station, or one that is some levels short of it.</summary>
    public void Add(ManagerLevelBalanceConfig balance, StationId station, bool renovated, int levelsShort = 0)
    {
        var requirement = balance.GetCurrentAutomatisationParameters(station.Type, renovated);
        Add(ManagersConfig.GetCorrespondingType(station.Type), requirement.Rarity, requirement.Level - levelsShort);
    }

    public IEnumerator<ManagerCompensationTuple> GetEnumerator() =>
        _levels.Select(owed => new ManagerCompensationTuple(owed.Key.Trade, owed.Key.Rarity, owed.Value)).GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
