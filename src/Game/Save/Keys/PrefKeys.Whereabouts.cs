namespace Game;

public static partial class PrefKeys
{
    /// <summary>The event whose level the player is in. It stays on this device, so on another the player is at home.</summary>
    [StringPrefKey] public const string CurrentLevelEvent = "CurrentLevelEvent";
}
