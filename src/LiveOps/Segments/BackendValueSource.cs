namespace LiveOps;

/// <summary>What the client itself knows of the player and rules may ask: purchases, offers, events and segments.</summary>
public sealed class BackendValueSource(
    OfferStateRepository offers, ClientEventStateRepository events, UserSegmentationRepository segmentation,
    UserRepository users, BackendTimeRepository time)
{
    /// <summary>For so long a player counts as just risen or fallen.</summary>
    static readonly TimeSpan SegmentUpdateExpiration = TimeSpan.FromHours(24);

    static readonly OfferStateContainer NoOffers = new();

    public OfferStateContainer Offers => offers.Container ?? NoOffers;

    /// <summary>When the account was made; null until the backend told.</summary>
    public DateTime? InstallDateTime => segmentation.UserSegmentContainer?.CreatedDateTime;

    public int PreviousLoginDays => segmentation.PreviousLoginDays;
    public int? LastPaymentDays => segmentation.LastPaymentDays;
    public int LoginDay => users.User?.LoginDay ?? 0;

    public bool IsNewbieEventsActive => users.User is { IsNewbieEventsCompleted: false }
        || (users.User is not null && GetActiveEvents().Any(state => state.Settings.Behaviour == EventBehaviour.Newbie));

    public IEnumerable<EventState> GetActiveEvents() => events.GetEvents().Where(state => state.IsActive);

    public bool HasTransaction(string transactionId) => segmentation.HasTransaction(transactionId);

    public bool IsPiggyFull(string eventExternalId) =>
        Offers.Offers.Find(state => state.Offer.Type == OfferType.Piggy && state.Group.EventExternalId == eventExternalId) is { } piggy
        && PiggyOfferService.HasMinGems(piggy);

    /// <summary>What was bought in each event that runs, one value for each thing.</summary>
    public IReadOnlyList<CombinedHash<T>> GetEventBought<T>(
        IEnumerable<string> eventExternalIds, Func<PurchaseHistory, IEnumerable<T>> select)
    {
        var active = GetActiveEvents().ToList();
        return
        [
            .. from externalId in eventExternalIds
               let state = active.Find(state => state.ExternalId == externalId)
               where state is not null && Offers.EventBought.ContainsKey(state.EvtId)
               from item in @select(Offers.EventBought[state.EvtId])
               select new CombinedHash<T>(externalId, item),
        ];
    }

    /// <summary>The segment by the numbers of this moment.</summary>
    public int CalculateUserSegment(FilterType type) => type switch
    {
        FilterType.ActivitySegment => (int)segmentation.GetActivitySegment(),
        FilterType.PaymentCountSegment => (int)segmentation.GetPaymentCountSegment(),
        _ => (int)segmentation.GetSpendSegment(type),
    };

    /// <summary>The segment that offers go by.</summary>
    public int GetUserSegment(FilterType type) => Offers.UserSegmentStates.GetValueOrDefault(type)?.Segment ?? 0;

    /// <summary>The new segment of a player who rose (1) or fell (-1) a short while ago, else null.</summary>
    public int? GetUserSegmentChange(FilterType trigger, int direction)
    {
        var state = Offers.UserSegmentStates.GetValueOrDefault(SegmentFilterUtility.MapTriggerToSegmentFilter(trigger));
        var isFresh = state is not null && Math.Sign(state.Delta) == direction && time.UtcNow - state.UpdatedDateTime < SegmentUpdateExpiration;
        return isFresh ? state!.Segment : null;
    }
}
