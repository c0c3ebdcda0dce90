using System.Numerics;

namespace Events;

enum Leap { IntoTheirJar, IntoTheTruck }

/// <summary>Stones need no crane. They leap, one after the other.</summary>
class LeapingStones(Leap where) : ServiceShow
{
    const float Pause = .5f, Flight = .8f, Height = 4.5f;

    Tween? _leaps;

    public override void Begin(Service service)
    {
        var load = service.Car.Kind.Model is DumpTruck truck ? truck.Load : Station.Index;
        var bed = service.Car.MovableTransform.ToWorld(service.Car.Cargo.Roof);
        var (from, to) = where == Leap.IntoTheirJar ? (bed, StorageModel.Jar(Site, load)) : (Site.At(Bay.X, -2.2f, .8f), bed);
        _leaps = new Sequence(this).Call(() => Send(load, from, to)).Interval(Pause).Forever().Link(Node);
    }

    public override void End(Service service)
    {
        _leaps?.Kill();
        Fx.Play(Node, Fx.Fountain(Icon.Gem, 5, .8f), Station.CarPoint + new Vector3(0, 2.4f, 0));
    }

    void Send(int load, Vector3 from, Vector3 to)
    {
        var stone = Jewels.Loose[load].Moving();
        Node.Add(stone);
        _ = new Sequence(stone)
            .Append(stone.MoveAlong(Flight, from, Vector3.Lerp(from, to, .5f) + new Vector3(0, Height, 0), to).Ease(Ease.Linear))
            .Join(stone.RotateBy(new(0, 400, 0), Flight))
            .Call(stone.Destroy)
            .Link(stone);
    }
}
