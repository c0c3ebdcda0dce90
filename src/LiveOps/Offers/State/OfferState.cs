using MessagePack;

namespace LiveOps;

/// <summary>An offer that the player has, with what he did about it.</summary>
[MessagePackObject]
public sealed class OfferState
{
    [Key(0)] public int IdHash { get; set; }

    /// <summary>The event it belongs to; 0 outside events.</summary>
    [Key(1)] public int EvtId { get; set; }

    [Key(2)] public DateTime StartTime { get; set; }
    [Key(3)] public DateTime EndTime { get; set; }
    [Key(4)] public List<BundleState> BundleStates { get; set => field = value ?? []; } = [];

    /// <summary>How far the player got in an offer that is filled or climbed.</summary>
    [Key(5)] public int Level { get; set; } = 1;

    /// <summary>The gems or the currency collected since the last level.</summary>
    [Key(6)] public int Amount { get; set; }

    /// <summary>After its last step an offer may rest.</summary>
    [Key(7)] public DateTime LevelCooldownEnd { get; set; }

    /// <summary>Its popup waits for a quiet moment.</summary>
    [Key(8)] public bool IsPopupPending { get; set; } = true;

    [IgnoreMember] public Offer Offer { get; private set; }
    [IgnoreMember] public OfferGroup Group { get; private set; }
    internal BackendTimeRepository Time { get; private set; }

    [IgnoreMember] public string Id => Offer.Id;
    [IgnoreMember] public bool IsExpired => Time.UtcNow >= EndTime;
    [IgnoreMember] public TimeSpan TimeRemaining => IsExpired ? TimeSpan.Zero : EndTime - Time.UtcNow;
    [IgnoreMember] public bool HasLevelCooldown => Time.UtcNow < LevelCooldownEnd;

    /// <summary>The bundle of the level reached, in offers that have levels.</summary>
    [IgnoreMember] public BundleState BundleState => BundleStates[0];

    /// <summary>With nothing left to buy an offer ends; one with levels always has a next.</summary>
    [IgnoreMember] public bool IsSoldOut => !Offer.HasLevels && BundleStates.All(state => state.IsBought);

    /// <summary>How many bundles were bought; milestones go by it.</summary>
    [IgnoreMember] public int BoughtCount => BundleStates.Sum(state => state.BoughtCount);

    /// <summary>What comes on top for as many bundles as were bought by now, or null.</summary>
    [IgnoreMember] public IReward? Milestone => Offer.MilestoneRewards?.GetValueOrDefault(BoughtCount);

    /// <summary>An offer that runs from now on.</summary>
    public static OfferState Begin(Offer offer, OfferGroup group, BackendTimeRepository time, DateTime end, int evtId = 0)
    {
        var state = new OfferState { IdHash = offer.IdHash, EvtId = evtId, StartTime = time.UtcNow, EndTime = end };
        state.Attach(offer, group, time);
        return state;
    }

    /// <summary>Ties what was saved to the offer of the balance. A bundle that the balance no longer has goes.</summary>
    internal void Attach(Offer offer, OfferGroup group, BackendTimeRepository time)
    {
        (Offer, Group, Time) = (offer, group, time);
        // Steps go round past their last one. A piggy bank doesn't: if there are fewer levels than yesterday, it is on the last of them.
        if (offer.Type == OfferType.Piggy)
            Level = Math.Clamp(Level, 1, offer.MaxLevel);
        var bundles = offer.HasLevels ? [offer.GetLevelBundle(Level)] : offer.Bundles;
        BundleStates = [.. bundles.Select(bundle => BundleStates.Find(state => state.IdHash == bundle.IdHash) ?? new() { IdHash = bundle.IdHash })];
        for (var i = 0; i < bundles.Count; i++)
            BundleStates[i].Attach(bundles[i], this);
    }

    internal void SetLevel(int level, int amount)
    {
        (Level, Amount) = (level, amount);
        BundleStates = [];
        Attach(Offer, Group, Time);
    }
}
