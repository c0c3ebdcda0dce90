namespace Game;

public static partial class PrefKeys
{
    [StringPrefKey, BoardGamePrefKey] public const string BoardGameDataKey = "BoardGameDataKey";
}
