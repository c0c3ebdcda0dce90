namespace Events;

/// <summary>Invites the player into the level of an event, with its landmark from close by.</summary>
public sealed class LevelEventMainScreen : ActiveAnnouncePopup
{
    LevelEventEntry _entry;
    LevelEventRaces _races;

    void Construct(LevelEventEntry entry, LevelEventRaces races) => (_entry, _races) = (entry, races);

    protected override Node Build(Kit kit)
    {
        var one = _entry.Invited!;
        return Poster(kit, one.Poster with
        {
            World = one.Plan.Gate is null ? one.Poster.World : () => one.WayOut.At(one), Sky = one.Look.Way.Sky,
            Prizes = [.. (_races[one].Prizes.Of(1)?.Rewards ?? []).Take(4).Select(prize => kit.RewardPreview(prize, 210).Node)],
        });
    }
}

sealed class LevelEventInvitation(LevelEvents events, LevelEventEntry entry, LevelEventEnding ending) : IEventInvitation
{
    public bool IsReady => ending.Next is null;
    public LiveEvent? Event => events.Open is { } open ? events.Of(open) : null;
    public AnnouncePopup Open() => entry.Invite(events.Open!);
}
