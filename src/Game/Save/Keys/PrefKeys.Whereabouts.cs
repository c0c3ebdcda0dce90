namespace Game;

public static partial class PrefKeys
{
    /// <summary>The event whose level the player is in. He is there on this device only.</summary>
    [StringPrefKey] public const string CurrentLevelEvent = "CurrentLevelEvent";
}
