namespace Game;

/// <summary>The stations and objects of the campaign's level.</summary>
sealed class SlowLevelStatsCoder : RecordCoder<SlowlyChangingLevelStatsJsonNew, SlowLevelStatsCoder.Short>
{
    protected override Short Shorten(SlowlyChangingLevelStatsJsonNew record) => new()
    {
        Stats = [.. record.UpgradedStationStats.Select(station => new Station
        {
            St = station.Key,
            Lvl = station.Value.UpgradedLevelNumber,
            Mngrs = station.Value.AssignedManagers,
            ChstCol = Flag(station.Value.ChestCollected),
            RvVstd = Flag(station.Value.RenovationVisited),
            Rvd = Flag(station.Value.Renovated),
        })],
        UnlObjs = [.. record.UnlockableObjects.Select(item => new UnlockableObject { K = item.Key, V = item.Value })],
        Id = record.LevelID,
    };

    protected override SlowlyChangingLevelStatsJsonNew Restore(Short record) => new()
    {
        UpgradedStationStats = record.Stats.ToDictionary(station => station.St, station => new UpgradedStationStatNew
        {
            UpgradedLevelNumber = station.Lvl,
            AssignedManagers = station.Mngrs,
            ChestCollected = Flag(station.ChstCol),
            RenovationVisited = Flag(station.RvVstd),
            Renovated = Flag(station.Rvd),
        }),
        UnlockableObjects = record.UnlObjs.ToDictionary(item => item.K, item => item.V),
        LevelID = record.Id,
    };

    public sealed class Short
    {
        public List<Station> Stats = [];
        public List<UnlockableObject> UnlObjs = [];
        public string Id = "";
    }

    public sealed class Station
    {
        public StationType St;
        public int Lvl;
        public List<string> Mngrs = [];
        public int ChstCol;
        public int RvVstd;
        public int Rvd;
    }

    public sealed class UnlockableObject
    {
        public int K;
        public int V;
    }
}
