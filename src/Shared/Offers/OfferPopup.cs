using LiveOps;
using R3;

namespace Shared;

/// <summary>The window of one of the backend's offers. It closes when its offer ends.</summary>
public abstract class OfferPopup : ModeledWindow<OfferPopupModel>
{
    static readonly QueuedEventType Turn = new(Urgency.Offer);

    readonly Kit _kit = new();
    OffersService _offers;
    IEnumerable<IOfferDress> _dresses;

    public override string WindowType => "LiveOpsOfferPopup";
    public override QueuedEventType Queue => Turn;
    public override bool Temporary => true;

    public OfferState Offer => Model.Offer;

    void Construct(OffersService offers, IEnumerable<IOfferDress> dresses) => (_offers, _dresses) = (offers, dresses);

    /// <summary>Builds what depends on the offer: its goods and prices.</summary>
    protected abstract void Show(Kit kit, OfferState offer);

    /// <summary>Puts somebody into the picture during a season, where there is room for him.</summary>
    protected virtual void Take(Node passenger) { }

    /// <summary>Called when something was bought.</summary>
    protected virtual void Refresh() { }

    protected override void OnOpened()
    {
        base.OnOpened();
        foreach (var timer in Node.All<OfferTimerView>())
            timer.Bind(Offer);
        Show(_kit, Offer);
        if (Node.All<Poster>().FirstOrDefault() is not { } poster)
            return;
        if (_dresses.Select(dress => dress.Of(Offer)).FirstOrDefault(costume => costume is not null) is { } costume)
        {
            poster.Rename(costume.Heading);
            Take(costume.Passenger.Standing());
        }
        poster.Lay();
    }

    protected override void SubscribeEvents() => WhileOpen(_offers.Changed.Subscribe(_ =>
    {
        if (_offers.Running.Contains(Offer))
            Refresh();
        else
            CloseByFade();
    }));
}

public sealed record OfferPopupModel(OfferState Offer);
