using R3;

namespace Events;

/// <summary>There is only one Roxy. Her next round begins some time after the last one.</summary>
sealed class RoxysRounds : Component
{
    const float Break = 9;

    static readonly CarKind Cab = new(Saucers.Cab, Fare.Form) { CarType = CarType.Space, TopSpeed = 8 };

    SideLaneTraffic Road => Node.GetInParents<Level>()!.Get<SideLaneTraffic>()!;

    protected override void OnStart() => SetOff();

    void SetOff() => Road.RequestAdTruck(Cab, cab =>
    {
        cab.Trailer!.Node.GetOrAdd<Fare>();
        Own(cab.RoadEnded.Take(1).Subscribe(_ => Rest().Detach()));
    });

    async Task Rest()
    {
        await Wait.Seconds(Break, Token);
        SetOff();
    }
}
