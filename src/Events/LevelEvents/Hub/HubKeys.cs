namespace Events;

static class HubKeys
{
    /// <summary>When the player left the event's level, he could have built or raised something there.</summary>
    [IntPrefKey("LvlECSN"), LevelEventPrefKey] public const string HasWork = "LevelEventCanShowNotificator";
}
