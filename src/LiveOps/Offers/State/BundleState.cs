using MessagePack;

namespace LiveOps;

/// <summary>A bundle of an offer that the player has: how often he bought it, and whether he can now.</summary>
[MessagePackObject]
public sealed class BundleState
{
    [Key(0)] public int IdHash { get; set; }
    [Key(1)] public int BoughtCount { get; set; }
    [Key(2)] public int WatchedAds { get; set; }
    [Key(3)] public DateTime CooldownEnd { get; set; }

    [IgnoreMember] public Bundle Bundle { get; private set; }
    [IgnoreMember] public OfferState OfferState { get; private set; }

    [IgnoreMember] public string Id => Bundle.Id;
    [IgnoreMember] public bool IsBought => BoughtCount >= (!Bundle.IsInfinite ? Bundle.MultiBuyCount : LeadsOn ? 1 : int.MaxValue);
    [IgnoreMember] public bool HasCooldown => OfferState.Time.UtcNow < CooldownEnd;
    [IgnoreMember] public bool CanBuy => IsOpen && Bundle.Cost.Ad is null;
    [IgnoreMember] public bool CanWatchAd => IsOpen && WatchedAds < Bundle.Cost.Ad?.Count;

    /// <summary>A link that could be bought without end would never lead to the next one.</summary>
    bool LeadsOn => OfferState.Offer.Type == OfferType.Chain && OfferState.BundleStates[^1] != this;

    bool IsOpen => !IsBought && !HasCooldown && !OfferState.IsExpired && IsCurrent && IsConditionReady;

    /// <summary>The bundle of a level that was left is sold no more, though a window may still hold it.</summary>
    internal bool IsCurrent => OfferState.BundleStates.Contains(this);

    /// <summary>A piggy bank must be full enough, a step be reached, and a chain be bought link by link.</summary>
    internal bool IsConditionReady => OfferState.Offer.Type switch
    {
        OfferType.Piggy => OfferState.Amount >= Bundle.MinGems,
        OfferType.Steps => OfferState.Amount >= Bundle.RequiredCurrency && !OfferState.HasLevelCooldown,
        OfferType.Chain => OfferState.BundleStates.TakeWhile(state => state != this).All(state => state.IsBought),
        _ => true,
    };

    internal void Attach(Bundle bundle, OfferState offer) => (Bundle, OfferState) = (bundle, offer);
}
