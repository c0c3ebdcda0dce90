using System.Numerics;

namespace Game;

/// <summary>Portions as large as the emblem on the roof fly out of the kitchen, and leave on top of the car.</summary>
sealed class KitchenShow : ServiceShow
{
    const float Portion = .8f, FlightTime = .7f;

    public override void Begin(Service service)
    {
        var (car, meal) = (service.Car, Site.Model.Emblem(Site.Plot.Side, BuildingLook.Built)!.Prop.Moving());
        var (hatch, roof) = (Site.At(-1.2f, -2, 1.6f), car.MovableTransform.ToWorld(car.Cargo.Roof));
        var flight = Math.Min(FlightTime, service.Duration * .4f);
        meal.Transform.LocalScale = Vector3.Zero;
        Node.Add(meal);
        _ = new Sequence(meal)
            .Interval(service.Duration * .55f)
            .Append(meal.MoveAlong(flight, hatch, Vector3.Lerp(hatch, roof, .5f) + new Vector3(0, 6, 0), roof).Ease(Ease.Linear))
            .Join(meal.ScaleTo(Portion, flight / 2)).Join(meal.RotateBy(new(0, 360, 0), flight))
            .Call(() =>
            {
                car.Cargo.ReleaseItem();
                car.Cargo.AttachItem(meal);
            })
            .Append(meal.PunchScale(new Vector3(.25f, -.3f, .25f), .5f, 8));
    }

    public override void End(Service service) => Fx.Play(Node, Fx.Fountain(Icon.Heart, 5, .8f), Station.CarPoint + new Vector3(0, 1.6f, 0));
}
