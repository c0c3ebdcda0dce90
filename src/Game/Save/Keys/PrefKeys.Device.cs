namespace Game;

public static partial class PrefKeys
{
    [GlobalPrefKey] public const string UserProfile = "UserProfile";
    [GlobalPrefKey] public const string SavedFps = "fpsSettings";
    [GlobalPrefKey] public const string SavedQuality = "qualitySettings";
    [GlobalPrefKey] public const string FullScreen = "FullScreen";
    [GlobalPrefKey] public const string WindowWidth = "WindowWidth";
    [GlobalPrefKey] public const string WindowHeight = "WindowHeight";
    [GlobalPrefKey] public const string WindowIsMaximised = "WindowIsMaximised";
    [GlobalPrefKey] public const string NotificationsAllowed = "NotificationsAllowed";
    [GlobalPrefKey] public const string ServerUtcClockTimeOffsetTicks = "ServerUtcClockTimeOffsetTicks";
    [GlobalPrefKey] public const string FairClock = "FairClock";
    [GlobalPrefKey] public const string LastCloudTimestamp = "LastCloudTimestamp";
    [GlobalPrefKey] public const string SaveVersion = "SaveVersion";
    [GlobalPrefKey] public const string LostSave = "LostSave";
    [GlobalPrefKey] public const string FailuresOfNewGame = "FailuresOfNewGame";
    [GlobalPrefKey] public const string IsFormerGameBack = "IsFormerGameBack";
}
