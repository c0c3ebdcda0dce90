namespace Game;

/// <summary>The save keys of the map.</summary>
static class MapKeys
{
    /// <summary>The last level for which the map has shown the car's arrival.</summary>
    [IntPrefKey("MpSnLvl")] public const string MapSeenLevel = "MapSeenLevel";
}
