using LiveOps;
using R3;

namespace Offers;

/// <summary>The game's hold on the piggy bank, which the live-ops client keeps. Until the client runs, there is none.</summary>
public sealed class PiggyBankOfferService : IClientValueSource, IDisposable
{
    readonly ReactiveProperty<PiggyStateDetail?> _detail = new();

    /// <summary>None while no piggy bank is on offer, or the client hasn't answered yet.</summary>
    public ReadOnlyReactiveProperty<PiggyStateDetail?> Detail => _detail;

    internal IPiggyOfferService? Offer { get; private set; }

    /// <summary>Connects the game with the client, once that has started.</summary>
    public void Attach(IPiggyOfferService offer)
    {
        Dispose();
        Offer = offer;
        PiggyBankMigrator.TryMigrate(offer);
        offer.Changed += Refresh;
        Refresh();
    }

    public IEnumerable<string> GetPlayingEventExternalIds() => ["Piggy"];

    public void Dispose() => Offer?.Changed -= Refresh;

    void Refresh() => _detail.Value = Offer!.GetStateDetail();
}
