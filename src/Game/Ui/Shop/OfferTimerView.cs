using LiveOps;
using R3;

namespace Game;

/// <summary>Shows the time that is left of an offer. It is hidden for offers without an end.</summary>
public sealed class OfferTimerView(Pill timer) : Component
{
    /// <summary>The longest time in days that is shown. Offers that last longer count as offers without an end.</summary>
    const int LongestDays = 60;

    ClocksService _clocks;
    OfferState? _offer;

    void Construct(ClocksService clocks) => _clocks = clocks;

    public void Bind(OfferState? offer)
    {
        _offer = offer;
        Refresh();
    }

    /// <summary>The time that is left; null for offers without an end.</summary>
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
