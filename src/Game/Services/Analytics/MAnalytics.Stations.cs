namespace Game;

public sealed partial class MAnalytics
{
    public void OnStationBuilt(StationId station) => Send("station_built", ("station_id", station));

    public void OnStationUpgraded(StationId station, int level, bool isRenovation = false) =>
        Send("station_upgraded", ("level_id", level), ("station_id", station), ("is_renovation", isRenovation));
}
