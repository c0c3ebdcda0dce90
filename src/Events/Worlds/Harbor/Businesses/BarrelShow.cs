using System.Numerics;

namespace Events;

/// <summary>A barrel hops out of the bar and onto the car, which sinks low under it. It's medicine.</summary>
sealed class BarrelShow : ServiceShow
{
    const float FlightTime = .9f;

    public static readonly Prop Barrel = new("barrel", mesh => mesh.Lathe(default,
        [(.38f, 0), (.46f, .22f), (.47f, .28f), (.5f, .5f), (.47f, .74f), (.46f, .8f), (.38f, 1.02f)],
        [0xA8713E, 0x3A3E52, 0xB87E48, 0xB87E48, 0x3A3E52, 0xA8713E], 12, cap: 0xC89058));

    static readonly Prop Lying = new("barrel", mesh =>
    {
        using (mesh.At(-.5f, .48f, roll: -90))
            Barrel.AddTo(mesh, 0, 0);
    });

    public override void Begin(Service service)
    {
        var (car, barrel) = (service.Car, Lying.Moving());
        var (door, roof) = (Site.At(0, -2.4f, .8f), car.MovableTransform.ToWorld(car.Cargo.Roof));
        var flight = Math.Min(FlightTime, service.Duration * .4f);
        barrel.ActiveSelf = false;
        Node.Add(barrel);
        _ = new Sequence(barrel)
            .Interval(service.Duration * .45f)
            .Call(() => barrel.ActiveSelf = true)
            .Append(barrel.MoveAlong(flight, door, Vector3.Lerp(door, roof, .45f) + new Vector3(0, 5, 0), roof).Ease(Ease.Linear))
            .Join(barrel.RotateBy(new(360, 0, 0), flight))
            .Call(() =>
            {
                car.Cargo.AttachItem(barrel);
                _ = car.FakeCar.Body.PunchScale(new Vector3(.04f, -.26f, .04f), .8f, 5).Link(car.Node);
            })
            .Link(barrel);
    }
}
