namespace Game;

/// <summary>Tells the player of the events that are over, if they have something for him.</summary>
public sealed class EndAnnouncerService(QueuedEventsController queue, TransSceneData sceneChange) : AnnouncerService<IEndAnnouncerHolder>(queue, sceneChange)
{
    public override GameStartEventType EventType => GameStartEventType.GameEventsEndingAnnounce;

    protected override QueuedEventType QueuedEventType => QueuedEventType.EndAnnouncers;

    protected override AnnouncePopup? TryShowAnnouncer(IEndAnnouncerHolder holder, WindowOpenSource source) =>
        holder is { CanShowEnd: true, HasEndAnnouncerReward: false } ? null : holder.TryShowEndAnnouncer(holder.CanShowEnd, source);
}
