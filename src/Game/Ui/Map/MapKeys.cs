namespace Game;

/// <summary>Where it is saved what the player has seen on the map.</summary>
static class MapKeys
{
    /// <summary>The level to which the car has driven there.</summary>
    [IntPrefKey("MpSnLvl")] public const string MapSeenLevel = "MapSeenLevel";
}
