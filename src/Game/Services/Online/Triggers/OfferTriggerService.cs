using LiveOps;
using R3;

namespace Game;

/// <summary>
/// Tells the live-ops client what happens in the game, so that its offers and events come when their rules say. While there is no
/// client, nobody hears.
/// </summary>
public sealed class OfferTriggerService(LiveOpsService liveOps, ClientValueSource values, Linker run) : IClientValueSource
{
    static readonly Logger Log = Logger.For<OfferTriggerService>();

    Moment _now;
    bool _hasStarted;

    /// <summary>A feature's own moment.</summary>
    /// <param name="what">The numbers that rules may ask for, such as a station and its level, with the event that they belong to.</param>
    public void Tell(TriggerType trigger, CombinedHash<int>? what = null) => Tell(new Moment(trigger, What: what));

    /// <summary>The player wanted something, and this much of a currency was missing.</summary>
    /// <param name="least">What is missing for the cheapest thing of that kind that he can't have yet.</param>
    /// <param name="most">What is missing for the dearest.</param>
    public void TellLacked(RewardId currency, int amount, int least = 0, int most = 0) =>
        Tell(new Moment(TriggerType.CurrencyDeficit, Lacked: (BackendIds.Currencies.FirstOrDefault(known => known.Value == currency).Key, (amount, least, most))));

    internal void TellSpent(ItemType currency, int amount) => Tell(new Moment(TriggerType.CurrencySpend, Spent: (currency, amount)));

    internal void TellReceived(TriggerType trigger, int item) => Tell(new Moment(trigger, Received: item));

    internal void Initialize() => run.Own(liveOps.Initialized.Subscribe(client =>
    {
        client.Offer.OfferTriggered += _ => _hasStarted = true;
        client.Event.EventTriggered += _ => _hasStarted = true;
    }));

    CombinedHash<int>? IClientValueSource.GetTriggered(TriggerType trigger) => trigger == _now.Trigger ? _now.What : null;
    int? IClientValueSource.GetFirstTimeReceived(TriggerType trigger) => trigger == _now.Trigger ? _now.Received : null;
    int? IClientValueSource.GetCurrencySpend(ItemType currency) => _now.Spent is { } spent && spent.Currency == currency ? spent.Amount : null;

    (int Last, int Min, int Max)? IClientValueSource.GetCurrencyDeficit(ItemType currency) =>
        _now.Lacked is { } lacked && lacked.Currency == currency ? lacked.Amounts : null;

    void Tell(Moment moment)
    {
        if (!liveOps.IsActive)
            return;
        var before = _now;
        _now = moment;
        try
        {
            liveOps.Provider.Trigger.TryTrigger(moment.Trigger, [.. values.GetPlayingEventExternalIds()]);
        }
        catch (Exception error)
        {
            // Whatever a server's balance says, the game goes on.
            Log.Error(error, $"Events and offers can't be looked for at {moment.Trigger}");
        }
        finally
        {
            _now = before;
        }
        if (!_hasStarted)
            return;
        _hasStarted = false;
        liveOps.Provider.Trigger.SaveState();
    }

    readonly record struct Moment(
        TriggerType Trigger, CombinedHash<int>? What = null, int? Received = null, (ItemType Currency, int Amount)? Spent = null,
        (ItemType Currency, (int Last, int Min, int Max) Amounts)? Lacked = null);
}
