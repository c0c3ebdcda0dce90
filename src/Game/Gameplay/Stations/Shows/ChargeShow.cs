using System.Numerics;

namespace Game;

/// <summary>A green cable from the charger, in which the power runs to the car.</summary>
sealed class ChargeShow : ServiceShow
{
    Node _cable;
    ParticleSystem _power;

    protected override void Build()
    {
        // Each charger stands on a line between bays: the middle one serves both beside it.
        var charger = Parking.Line(MathF.Abs(Bay.X) < 2 ? 0 : MathF.Sign(Bay.X));
        var side = charger > Bay.X ? 1 : -1;
        var (start, plug) = (Lot(charger, .95f, Bay.Z), Lot(Bay.X + side * 1.02f, .8f, Bay.Z - 1.2f));
        Vector3[] way = [.. Enumerable.Range(0, 11).Select(i => Bezier.At([start, start with { Y = .15f }, plug with { Y = .1f }, plug], i / 10f))];
        Node.Add(_cable = Part("cable", mesh => mesh.Tube(way, .05f, Finish.Neon(0x35E07A)).Ball(plug, new(.1f, .1f, .1f), 0xFFFFFF, 1)));
        _cable.ActiveSelf = false;
        _power = Add(Fx.Pictures(Icon.Bolt, 2.6f), new(0, 1.4f, 0));
    }

    public override void Begin(Service service)
    {
        _cable.ActiveSelf = true;
        _power.Play();
    }

    public override void End(Service service)
    {
        _cable.ActiveSelf = false;
        _power.Stop();
    }
}
