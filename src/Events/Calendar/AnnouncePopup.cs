namespace Events;

/// <summary>News of a live event. Each event has its own, and an announcer waits for it to close.</summary>
public abstract class AnnouncePopup : Window
{
    public override bool Temporary => true;
}
