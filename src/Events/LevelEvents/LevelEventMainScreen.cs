namespace Events;

/// <summary>Invites the player into the level of an event, with its landmark from close by.</summary>
public sealed class LevelEventMainScreen : ActiveAnnouncePopup
{
    LevelEventEntry _entry;

    void Construct(LevelEventEntry entry) => _entry = entry;

    protected override Node Build(Kit kit) => Poster(kit, _entry.Invited!.Poster);
}

sealed class LevelEventInvitation(LevelEvents events, LevelEventEntry entry, LevelEventEnding ending) : IEventInvitation
{
    public bool IsReady => ending.Next is null;
    public LiveEvent? Event => events.Open is { } open ? events.Of(open) : null;
    public AnnouncePopup Open() => entry.Invite(events.Open!);
}
