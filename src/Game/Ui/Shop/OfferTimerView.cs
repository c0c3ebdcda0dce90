using Engine;
using LiveOps;
using R3;

namespace Game;

/// <summary>How long an offer is still there. Nothing is seen of it for one that stays.</summary>
public sealed class OfferTimerView(Pill timer) : Component
{
    /// <summary>What lasts longer has no end that anybody waits for.</summary>
    const int LongestDays = 60;

    ClocksService _clocks;
    OfferState? _offer;

    void Construct(ClocksService clocks) => _clocks = clocks;

    public void Bind(OfferState? offer)
    {
        _offer = offer;
        Refresh();
    }

    /// <summary>Null for an offer that stays.</summary>
    public static TimeSpan? TimeLeftOf(OfferState offer) => offer.TimeRemaining is { TotalDays: < LongestDays } left ? left : null;

    protected override void OnCreate() => Own(_clocks.Seconds.Subscribe(_ => Refresh()));

    void Refresh()
    {
        timer.Text = _offer is not null && TimeLeftOf(_offer) is { } left ? left.FormatTimeEV4Max2() : "";
        timer.Node.ActiveSelf = timer.Text.Length > 0;
    }
}

partial class Kit
{
    public OfferTimerView OfferTimer()
    {
        var timer = Timer(isOffer: true, size: 44);
        var view = Make("offer timer", new OfferTimerView(timer), 10, 10);
        return view.With(timer.At(Corner.TopLeft));
    }
}
