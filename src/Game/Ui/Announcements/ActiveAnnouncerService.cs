namespace Game;

/// <summary>Tells the player of the events that are on, once for each time that they are held.</summary>
public sealed class ActiveAnnouncerService(QueuedEventsController queue, TransSceneData sceneChange)
    : AnnouncerService<IActiveAnnouncerHolder>(queue, sceneChange)
{
    public override GameStartEventType EventType => GameStartEventType.GameEventsStartAnnounce;

    protected override QueuedEventType QueuedEventType => QueuedEventType.ActiveAnnouncers;

    protected override AnnouncePopup? TryShowAnnouncer(IActiveAnnouncerHolder holder, WindowOpenSource source)
    {
        if (holder.CanShowActive)
        {
            var index = holder.GetCurrentEventIndex();
            if (PrefsManager.GetInt(holder.LastShownActiveIndexKey, -1) == index)
                return null;
            PrefsManager.SetInt(holder.LastShownActiveIndexKey, index);
        }
        return holder.TryShowActiveAnnouncer(holder.CanShowActive, source);
    }
}
