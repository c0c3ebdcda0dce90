namespace Events;

static class HubKeys
{
    /// <summary>Whether the player could have built or upgraded something when he left the event's level.</summary>
    [IntPrefKey("LvlECSN"), LevelEventPrefKey] public const string HasWork = "LevelEventCanShowNotificator";
}
