using Engine;

namespace LiveOps;

/// <summary>The piggy bank: it fills with gems, and is bought when it holds enough.</summary>
public sealed class PiggyOfferService : IPiggyOfferService
{
    static readonly Logger Log = Logger.For<PiggyOfferService>();

    const string MigrationOffer = "[Piggy]_Migration";

    readonly OfferService _offers;
    readonly OfferStateRepository _states;

    public PiggyOfferService(OfferService offers, OfferStateRepository states)
    {
        (_offers, _states) = (offers, states);
        offers.Bought += OnBought;
        offers.OfferTriggered += OnTriggered;
        offers.Expired += Tell;
    }

    public event Action? Changed;

    /// <summary>The player's piggy bank, or null.</summary>
    public OfferState? GetState() => _offers.GetActiveOffers().FirstOrDefault(state => state.Offer.Type == OfferType.Piggy);

    public static bool HasMinGems(OfferState piggy) => piggy.Amount >= piggy.BundleState.Bundle.MinGems;

    public PiggyStateDetail? GetStateDetail() => GetState() is { } piggy
        ? new(piggy.Offer.Bundles, piggy.Level, piggy.Amount, piggy.BundleState.CanBuy, DateTime.SpecifyKind(piggy.EndTime, DateTimeKind.Utc))
        : null;

    public void AddGems(int gems)
    {
        if (gems <= 0 || GetState() is not { } piggy)
            return;
        piggy.Amount += gems;
        _offers.SaveState();
        Tell(piggy);
    }

    public void MigrateProgress(int level, int gems)
    {
        if (level < 1 || gems < 0)
            return;
        if ((GetState() ?? _offers.ForceStart(MigrationOffer)) is not { } piggy)
        {
            Log.Error($"MigrateProgress Offer '{MigrationOffer}' not found in balance");
            return;
        }
        SetLevel(piggy, level, gems);
        _offers.SaveState();
        Tell(piggy);
    }

    public void HandleBought(string transactionId, int paidGems)
    {
        if (GetState() is not { Amount: var gems } piggy || !_offers.HandleBought(piggy.BundleState, transactionId))
            return;
        AddGems(gems - paidGems - piggy.Amount);
    }

    void OnBought(BundleState bundle)
    {
        var piggy = bundle.OfferState;
        if (piggy.Offer.Type != OfferType.Piggy)
            return;
        if (!HasMinGems(piggy))
            Log.Error("Invalid IncrementLevel Gems is less than Min for level update");
        else if (piggy.Level < piggy.Offer.MaxLevel || bundle.Bundle.IsInfinite)
            SetLevel(piggy, piggy.Level + 1, piggy.Amount - Math.Min(piggy.Amount, bundle.Bundle.MaxGems));
        Tell(piggy);
    }

    void OnTriggered(OfferState offer)
    {
        if (offer.Offer.Type == OfferType.Piggy)
            SetLevel(offer, _states.Container!.PiggyLevel, gems: 0);
        Tell(offer);
    }

    void SetLevel(OfferState piggy, int level, int gems) =>
        piggy.SetLevel(_states.Container!.PiggyLevel = Math.Clamp(level, 1, piggy.Offer.MaxLevel), gems);

    void Tell(OfferState offer)
    {
        if (offer.Offer.Type == OfferType.Piggy)
            Changed.RaiseSafely();
    }
}
