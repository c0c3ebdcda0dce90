/*
 * Moves the player up the steps of an offer of type Steps. AddCurrency fills the amount of the
 * climb; a purchase, told by the Bought event of OfferService, takes the RequiredCurrency off
 * again and raises the level. The progress lies in the OfferState that OfferService hands out, so
 * changes are saved through that service.
 */
using Engine;

namespace LiveOps;

/// <summary>Offers that are climbed step by step with the currency of an event.</summary>
public sealed class BbqOfferService
{
    static readonly Logger Log = Logger.For<BbqOfferService>();

    static readonly IReadOnlyDictionary<string, string> MigrationOffers = new Dictionary<string, string>
    {
        ["BBQ Season"] = "[BBQ]_Migration",
        ["Duderod Ezed"] = "[BurningFest]_Migration",
    };

    readonly OfferService _offers;
    readonly BackendTimeRepository _time;

    public BbqOfferService(OfferService offers, BackendTimeRepository time)
    {
        (_offers, _time) = (offers, time);
        offers.Bought += OnBought;
    }

    public event Action<BbqStateDetail>? CurrencyAdded;
    public event Action<BbqStateDetail>? LevelChanged;
    public event Action<BbqStateDetail>? ProgressMigrated;

    /// <summary>The climb of an event, or null.</summary>
    public BbqStateDetail? GetStateDetail(string eventExternalId) => GetState(eventExternalId) is { } climb ? new(climb) : null;

    /// <summary>Nothing is collected while the offer rests.</summary>
    public void AddCurrency(string eventExternalId, int amount)
    {
        if (amount < 1 || GetState(eventExternalId) is not { HasLevelCooldown: false } climb)
            return;
        climb.Amount += amount;
        _offers.SaveState();
        CurrencyAdded.RaiseSafely(new(climb));
    }

    public StepLevelDetail? CalculateLevelDetail(string eventExternalId)
    {
        if (GetState(eventExternalId) is not { } climb)
            return null;
        var (level, currency) = (climb.Level, climb.Amount);
        // Plays the steps through without changing the climb. At level 2 with 25, steps that need
        // 10, 10 and 20 lead to level 4 with 5 left. A step that needs 0 ends the loop, which
        // could otherwise go on for ever.
        while (currency > 0 && climb.Offer.GetLevelBundle(level).RequiredCurrency is > 0 and var required && currency >= required)
            (level, currency) = (level + 1, currency - required);
        return new(climb.Level - 1, level - 1, currency, climb.Offer.GetLevelBundle(level).RequiredCurrency);
    }

    /// <summary>Takes over a climb from before there were offers.</summary>
    public void MigrateProgress(string eventExternalId, int level, int currency)
    {
        var offer = level < 1 || currency < 0 ? null : MigrationOffers.GetValueOrDefault(eventExternalId);
        // A climb that already runs is preferred to a forced start. Bad numbers leave the offer
        // null, so nothing is started for them.
        if (offer is null || (GetState(eventExternalId) ?? _offers.ForceStart(offer)) is not { } climb)
        {
            Log.Error($"Level {level} with {currency} can't be taken over for '{eventExternalId}'");
            return;
        }
        climb.SetLevel(level, currency);
        _offers.SaveState();
        ProgressMigrated.RaiseSafely(new(climb));
    }

    OfferState? GetState(string eventExternalId) =>
        _offers.GetActiveOffers(eventExternalId).FirstOrDefault(state => state.Offer.Type == OfferType.Steps);

    void OnBought(BundleState bundle)
    {
        var climb = bundle.OfferState;
        // Money counts however late it comes, so the bundle may no longer be the current one; then
        // the climb stays as it is.
        if (climb.Offer.Type != OfferType.Steps || !bundle.IsCurrent || !bundle.IsConditionReady)
            return;
        // What is left over counts for the next step: 25 less 10 leaves 15. OfferService saves
        // after raising Bought, so no save is needed here.
        climb.SetLevel(climb.Level + 1, climb.Amount - bundle.Bundle.RequiredCurrency);
        // Looks at the new level, so it must follow SetLevel. With MaxLevel 5 and RepeatLevel 3,
        // level 6 is bundle 3 again and starts the rest, 7 and 8 are bundles 4 and 5, and 9 rests
        // again.
        var isRoundOver = climb.Level > climb.Offer.MaxLevel && climb.BundleState.Bundle.Level == climb.Offer.RepeatLevel;
        if (isRoundOver)
            climb.LevelCooldownEnd = _time.UtcNow + climb.Offer.RepeatLevelCooldown;
        LevelChanged.RaiseSafely(new(climb));
    }
}
