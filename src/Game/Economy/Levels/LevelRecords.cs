namespace Game;

/// <summary>What is saved of a station.</summary>
sealed class UpgradedStationStatNew
{
    public int UpgradedLevelNumber;
    public List<string> AssignedManagers = [];
    public bool ChestCollected;
    public bool RenovationVisited;
    public bool Renovated;

    public static UpgradedStationStatNew Of(StationStat stat) => new()
    {
        UpgradedLevelNumber = stat.UpgradedLevelNumber.Value,
        AssignedManagers = [.. stat.AssignedManagers],
        ChestCollected = stat.ChestCollected.Value,
        RenovationVisited = stat.RenovationVisited.Value,
        Renovated = stat.Renovated.Value,
    };

    public void FillIn(StationStat stat)
    {
        foreach (var id in AssignedManagers)
            stat.AddManagerToAssigned(id);
        stat.UpgradedLevelNumber.Value = UpgradedLevelNumber;
        stat.ChestCollected.Value = ChestCollected;
        stat.RenovationVisited.Value = RenovationVisited;
        stat.Renovated.Value = Renovated;
    }
}

/// <summary>Stations and objects of a level, saved when they change.</summary>
sealed class SlowlyChangingLevelStatsJsonNew
{
    public Dictionary<StationType, UpgradedStationStatNew> UpgradedStationStats = [];
    public Dictionary<int, int> UnlockableObjects = [];

    /// <summary>The level that the record belongs to; empty in older saves.</summary>
    public string LevelID = "";

    /// <summary>Otherwise an update has put this level in the place of the player's, and it begins anew.</summary>
    public bool IsOf(string level) => LevelID.Length == 0 || LevelID == level;
}

/// <summary>Stations of the dynamic kind, by the ids that their level gives them.</summary>
sealed class DynamicSlowlyChangingLevelStatsJson
{
    public Dictionary<string, UpgradedStationStatNew> UpgradedStationStats = [];
}

/// <summary>The money, apart from the rest because it is saved every second.</summary>
sealed class FastChangingLevelStatsJson
{
    public double Money;
}
