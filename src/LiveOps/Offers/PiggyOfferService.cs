using Engine;

namespace LiveOps;

/// <summary>The piggy bank: it fills with gems, and is bought when it holds enough.</summary>
public sealed class PiggyOfferService
{
    static readonly Logger Log = Logger.For<PiggyOfferService>();

    const string MigrationOffer = "[Piggy]_Migration";

    readonly OfferService _offers;

    public PiggyOfferService(OfferService offers)
    {
        _offers = offers;
        offers.Bought += OnBought;
    }

    public event Action<OfferState>? GemsAdded;
    public event Action<OfferState>? LevelChanged;

    /// <summary>The player's piggy bank, or null.</summary>
    public OfferState? GetState() => _offers.GetActiveOffers().FirstOrDefault(state => state.Offer.Type == OfferType.Piggy);

    public static bool HasMinGems(OfferState piggy) => piggy.Amount >= piggy.BundleState.Bundle.MinGems;

    public static float GetProgress(OfferState piggy) => Math.Min(1f, (float)piggy.Amount / piggy.BundleState.Bundle.MaxGems);

    /// <summary>The gems it would give now; null while it can't be bought.</summary>
    public static IReward? GetMainReward(OfferState piggy) => HasMinGems(piggy)
        ? Reward.Of(new RewardItem { Type = ItemType.Gem, Count = Math.Min(piggy.Amount, piggy.BundleState.Bundle.MaxGems) })
        : null;

    public void AddGems(int gems)
    {
        if (gems <= 0 || GetState() is not { } piggy) return;
        piggy.Amount += gems;
        GemsAdded.RaiseSafely(piggy);
    }

    /// <summary>Takes over a piggy bank from before there were offers.</summary>
    public void MigrateProgress(int level, int gems)
    {
        if (level < 1 || gems < 0) return;
        if ((GetState() ?? _offers.ForceStart(MigrationOffer)) is { } piggy) piggy.SetLevel(Math.Min(level, piggy.Offer.MaxLevel), gems);
        else Log.Error($"MigrateProgress Offer '{MigrationOffer}' not found in balance");
    }

    void OnBought(BundleState bundle)
    {
        var piggy = bundle.OfferState;
        if (piggy.Offer.Type != OfferType.Piggy) return;
        var isLast = piggy.Level >= piggy.Offer.MaxLevel;
        if (isLast && !bundle.Bundle.IsInfinite) return;
        piggy.SetLevel(Math.Min(piggy.Level + 1, piggy.Offer.MaxLevel), piggy.Amount - Math.Min(piggy.Amount, bundle.Bundle.MaxGems));
        LevelChanged.RaiseSafely(piggy);
    }
}
