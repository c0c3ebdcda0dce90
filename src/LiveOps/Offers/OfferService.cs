using Engine;

namespace LiveOps;

/// <summary>Gives the player the offers that are for him, and keeps account of what he buys.</summary>
public sealed partial class OfferService(
    OfferStateRepository states, OfferSettingsRepository settings, ClientEventStateRepository events,
    BackendValueSource backend, UserValueProvider values, BackendTimeRepository time) : ITriggerHandler
{
    static readonly Logger Log = Logger.For<OfferService>();

    public event Action<OfferState>? OfferTriggered;

    /// <summary>A running offer wants to be seen again.</summary>
    public event Action<OfferState>? PopupTriggered;

    public event Action<OfferState>? Expired;

    /// <summary>Lets the game hold back an offer that it can't show now. Its rules are asked again at the next occasion.</summary>
    public Func<Offer, OfferGroup, bool> HasRoomFor { get; set; } = (_, _) => true;

    public IReadOnlyList<OfferState> GetActiveOffers()
    {
        RemoveExpired();
        return [.. states.Container?.Offers.Where(state => !IsAhead(state)) ?? []];
    }

    /// <summary>The offers of one event or context.</summary>
    public IReadOnlyList<OfferState> GetActiveOffers(string eventExternalId) =>
        [.. GetActiveOffers().Where(state => state.Group.EventExternalId == eventExternalId)];

    /// <summary>Those of them whose popup the player has yet to see.</summary>
    public IReadOnlyList<OfferState> GetPendingPopups(string eventExternalId) =>
        [.. GetActiveOffers(eventExternalId).Where(state => state.IsPopupPending)];

    public void HandlePopupShown(OfferState offer)
    {
        offer.IsPopupPending = false;
        states.Save();
    }

    public void TryTrigger(TriggerType reason, IReadOnlyCollection<string> eventExternalIds)
    {
        if (states.Container is null)
            return;
        Refresh();
        RunTrigger(reason, eventExternalIds);
    }

    public void SaveState()
    {
        RemoveExpired();
        ForgetPastEvents();
        states.Save();
    }

    /// <summary>Brings up to date what the rules of offers and of events read here.</summary>
    internal void Refresh()
    {
        if (states.Container is null)
            return;
        RemoveExpired();
        UpdateSegments();
    }

    /// <summary>Starts an offer whatever its rules say; null when its event doesn't run.</summary>
    internal OfferState? ForceStart(string offerId)
    {
        var offer = states.Container is null ? null : settings.GetOffer(offerId.GetDeterministicHashCode());
        return offer is not null && settings.GetGroup(offer.GroupIdHash) is { } group && IsOpen(group) ? Start(offer, group) : null;
    }

    void RunTrigger(TriggerType reason, IReadOnlyCollection<string> eventExternalIds)
    {
        using (values.BeginPass(reason))
        {
            foreach (var offer in settings.Offers.Where(item => item.IsEnabled).OrderByDescending(item => item.Priority))
            {
                if (settings.GetGroup(offer.GroupIdHash) is not { } group || !eventExternalIds.Contains(group.EventExternalId))
                    continue;
                try
                {
                    Evaluate(offer, group);
                }
                catch (Exception error)
                {
                    Log.Error(error, $"Failed to process filters for offer: '{offer.Id}'");
                }
            }
        }
    }

    void Evaluate(Offer offer, OfferGroup group)
    {
        var container = states.Container!;
        if (container.Offers.Find(state => state.IdHash == offer.IdHash && !IsAhead(state)) is { } running)
        {
            if (offer.PopupRepeatTriggers?.Any(trigger => trigger.IsMatch(values)) != true)
                return;
            running.IsPopupPending = true;
            PopupTriggered.RaiseSafely(running);
            return;
        }
        var isWaiting = time.IsWaiting(container.OfferCooldowns.GetValueOrDefault(offer.IdHash), offer.Cooldown)
            || time.IsWaiting(container.OfferGroupCooldowns.GetValueOrDefault(group.IdHash), group.Cooldown);
        if (!isWaiting && HasRoomFor(offer, group) && offer.IsMatch(values) && IsOpen(group) && MakeRoom(offer, group))
            Start(offer, group);
    }

    /// <summary>
    /// It began on a day that is yet to come: the clock was ahead then, or is behind now. Until that day it is as if it weren't there. Only what belongs to an
    /// event that is on goes on with it.
    /// </summary>
    bool IsAhead(OfferState state) => state.Offer.LifetimeBehaviour != OfferLifetimeBehaviour.Endless && time.IsAhead(state.StartTime)
        && backend.GetActiveEvents().All(owner => owner.EvtId != state.EvtId);

    /// <summary>In a full group an older or a lesser offer may have to go.</summary>
    bool MakeRoom(Offer offer, OfferGroup group)
    {
        var held = states.Container!.Offers.Where(state => state.Group.IdHash == group.IdHash && !IsAhead(state)).ToList();
        if (held.Count < group.MaxOffers)
            return true;
        var leaving = group.OverflowBehaviour switch
        {
            GroupOverflowBehaviour.EvictOld => held.MinBy(state => state.StartTime),
            GroupOverflowBehaviour.EvictByPriority =>
                held.Where(state => state.Offer.Priority < offer.Priority).MinBy(state => state.Offer.Priority),
            _ => null,
        };
        if (leaving is null)
            return false;
        End(leaving);
        return true;
    }

    /// <summary>The offers of an event need it running, and most of them joined.</summary>
    bool IsOpen(OfferGroup group) =>
        EventConstants.SystemExternalIds.Contains(group.EventExternalId)
        || (FindEvent(group) is { } owner && (owner.IsJoined || EventConstants.OfferWithoutJoinExternalIds.Contains(group.EventExternalId)));

    EventState? FindEvent(OfferGroup group) => backend.GetActiveEvents().FirstOrDefault(state => state.ExternalId == group.EventExternalId);

    OfferState Start(Offer offer, OfferGroup group)
    {
        var owner = FindEvent(group);
        var eventEnd = owner?.EndDate ?? DateTime.MaxValue;
        var end = offer.LifetimeBehaviour == OfferLifetimeBehaviour.Duration ? time.UtcNow + offer.Duration : DateTime.MaxValue;
        var state = OfferState.Begin(offer, group, time, end < eventEnd ? end : eventEnd, owner?.EvtId ?? 0);
        states.Container!.Offers.Add(state);
        OfferTriggered.RaiseSafely(state);
        return state;
    }

    void RemoveExpired()
    {
        if (states.Container is not { } container)
            return;
        foreach (var cooldowns in new[] { container.OfferCooldowns, container.OfferGroupCooldowns })
            foreach (var (id, end) in cooldowns.ToList())
                if (end <= time.UtcNow)
                    cooldowns.Remove(id);

        var expired = container.Offers.Where(state => state.IsExpired).ToList();
        if (expired.Count == 0)
            return;
        expired.ForEach(End);
        container.LastExpiredOfferIdHashes = [.. expired.Select(state => state.IdHash)];
        RunTrigger(TriggerType.OfferExpired, [.. expired.Select(state => state.Group.EventExternalId)]);
    }

    void End(OfferState state)
    {
        var container = states.Container!;
        if (!container.Offers.Remove(state))
            return;
        container.EndedOffers.RemoveAll(ended => ended.EndTime < time.UtcNow - Patience);
        if (state.Offer.MilestoneRewards is not null)
            container.EndedOffers.Add(state);
        if (state.Offer.Cooldown > TimeSpan.Zero)
            container.OfferCooldowns[state.IdHash] = time.UtcNow + state.Offer.Cooldown;
        if (state.Group.Cooldown > TimeSpan.Zero)
            container.OfferGroupCooldowns[state.Group.IdHash] = time.UtcNow + state.Group.Cooldown;
        Expired.RaiseSafely(state);
    }

    /// <summary>Rules ask only for what was bought in events that run.</summary>
    void ForgetPastEvents()
    {
        if (states.Container is not { } container || !events.IsLoaded)
            return;
        foreach (var evtId in container.EventBought.Keys.Except(events.GetEvents().Select(state => state.EvtId)).ToList())
            container.EventBought.Remove(evtId);
    }

    /// <summary>A player who moves to another segment fires the trigger of its rise or fall.</summary>
    void UpdateSegments()
    {
        var segments = states.Container!.UserSegmentStates;
        foreach (var (type, (up, down)) in SegmentFilterUtility.SegmentTriggers)
        {
            var segment = backend.CalculateUserSegment(type);
            var previous = segments.GetValueOrDefault(type);
            if (previous?.Segment == segment)
                continue;
            var state = segments[type] = UserSegmentState.After(previous, segment, time.UtcNow);
            var trigger = state.Delta > 0 ? up : state.Delta < 0 ? down : TriggerType.None;
            if (trigger != TriggerType.None)
                RunTrigger(trigger, EventConstants.SystemExternalIds);
        }
    }
}
