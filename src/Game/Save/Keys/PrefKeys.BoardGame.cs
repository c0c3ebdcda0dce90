namespace Game;

public static partial class PrefKeys
{
    [StringPrefKey("BrdGmDt"), BoardGamePrefKey] public const string BoardGameDataKey = "BoardGameDataKey";
}
