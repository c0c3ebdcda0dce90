using System.Numerics;

namespace Game;

/// <summary>A hose from the pump to the tank, and a car that can't wait to be full.</summary>
sealed class GasShow : ServiceShow
{
    static readonly Finish Rubber = 0x2B2C33, Red = Finish.Satin(0xE8392F);

    Node _hose;
    Tween? _gulps;

    protected override void Build()
    {
        var pump = Parking.Line(MathF.Sign(Bay.X));
        var tank = Lot(Bay.X + (pump > Bay.X ? 1.02f : -1.02f), .8f, Bay.Z - 1.5f);
        var start = Lot(pump, 1.25f, Bay.Z - .7f);
        var low = Vector3.Lerp(start, tank, .5f) with { Y = .3f };
        Vector3[] way = [.. Enumerable.Range(0, 11).Select(i => Bezier.At([start, start with { Y = .3f }, low with { Y = .1f }, tank], i / 10f))];
        Node.Add(_hose = Part("hose", mesh => mesh.Tube(way, .045f, Rubber).Ball(tank, new(.09f, .09f, .09f), Red, 1)));
        _hose.ActiveSelf = false;
    }

    public override void Begin(Service service)
    {
        _hose.ActiveSelf = true;
        _gulps = service.Car.FakeCar.Body.ScaleTo(new Vector3(1.025f, .965f, 1.01f), .28f).Ease(Ease.InOutSine).Forever(Loop.BackAndForth).Link(service.Car.Node);
    }

    public override void End(Service service)
    {
        _hose.ActiveSelf = false;
        _gulps?.Kill();
        service.Car.FakeCar.Body.LocalScale = Vector3.One;
        _ = service.Car.FakeCar.Body.PunchScale(.09f, .45f, 8).Link(service.Car.Node);
    }
}
