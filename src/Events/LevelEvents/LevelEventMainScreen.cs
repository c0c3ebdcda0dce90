namespace Events;

/// <summary>Invites the player into the level of an event, with its landmark from close by.</summary>
public sealed class LevelEventMainScreen : ActiveAnnouncePopup
{
    /// <summary>How many prizes are shown; a tap opens the list of all.</summary>
    const int Shown = 3;

    const float CardSize = 210;

    LevelEventEntry _entry;
    LevelEventRaces _races;
    Scope _level;

    void Construct(LevelEventEntry entry, LevelEventRaces races, Scope level) => (_entry, _races, _level) = (entry, races, level);

    protected override Node Build(Kit kit)
    {
        var one = _entry.Invited!;
        var all = RewardsOf(one);
        return Poster(kit, one.Poster with
        {
            World = one.Plan.Gate is null ? one.Poster.World : () => one.WayOut.At(one), Sky = one.Look.Way.Sky,
            News = "announce_new", PrizesTitle = "prizes_text",
            Prizes = MorePrizes.After(kit, one.Poster.Title, [.. all.Take(Shown)], all, CardSize),
        });
    }

    /// <summary>The rewards of all steps and of the winner, the rarest first. The event's own money is left out, since here it would look like dollars.</summary>
    IReadOnlyList<Reward> RewardsOf(LevelEvent one)
    {
        var balances = one.Preview(_level, RunningEvents.DocumentsOf(one.Definition));
        var all = balances.BattlePassTierConfigs.SelectMany(step => step.Rewards).Concat(_races[one].PrizesOf(balances).Of(1)?.Rewards ?? []);
        return [.. _level.Get<RewardService>().ReplaceAll(all).Where(reward => reward.HasPreview && !reward.Type.IsMoney).Summed().ByRarity()];
    }
}

sealed class LevelEventInvitation(LevelEvents events, LevelEventEntry entry, LevelEventEnding ending) : IEventInvitation
{
    public bool IsReady => ending.Next is null;
    public LiveEvent? Event => events.Open is { } open ? events.Of(open) : null;
    public AnnouncePopup Open(WindowOpenSource source) => entry.Invite(events.Open!, source);
}
