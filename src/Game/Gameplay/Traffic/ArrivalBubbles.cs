using System.Numerics;
using Engine;
using R3;

namespace Game;

/// <summary>Drivers who are about to get a place think of what they came for, or of who should be there to serve them.</summary>
public sealed class ArrivalBubbles(Infos infos, Linker lifetime, TrafficService traffic, ICurrentLevel level) : BaseSystem(infos, lifetime)
{
    static readonly SpriteShelf Shelf = new();

    protected override void OnSystemEnable() => Lifetime.Own(traffic.Arriving.Subscribe(arrival => Show(arrival.Car, arrival.Destination)));

    void Show(TrafficCar car, ICarDestination destination)
    {
        if (!level.Level.IsDressed || !car.MovableTransform.Node.ActiveSelf)
            return;
        var thought = destination is WaystallBuilding { IsEligibleForNoWorkerIcon: true } ? Icon.Worker : ServiceKind.Of(destination.Station.Type).Icon;
        var aside = destination.LeftBubble ? -.8f : .8f;
        Fx.Play(level.Level.Node, Fx.Pop(Bubble(thought), 2.2f, .35f), car.MovableTransform.Position + new Vector3(aside, 3, 0));
    }

    static Sprite Bubble(Sprite icon) => Shelf.Get(icon, () => new(130, 140, canvas =>
    {
        canvas.Part(Shape.Path("M65 8 C102 8 124 30 124 60 C124 92 100 110 72 111 L62 132 L52 110 C26 106 6 88 6 60 C6 30 28 8 65 8 Z", 4), 0xFFFFFF, 0xE4ECF8);
        canvas.Placed(28, 22, .74f, () => icon.Drawing!.Draw(canvas, icon.Size));
    }) { Bleed = new(12) });
}
