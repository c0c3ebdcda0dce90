using System.Numerics;
using Engine;

namespace Game;

/// <summary>Shots at the ducks behind the counter.</summary>
sealed class RangeShow : ServiceShow
{
    ParticleSystem _flash, _hits;

    protected override void Build()
    {
        var stand = Station.Building.Service.Errand!.Place(Site, Station.Index);
        _flash = Add(Fx.Sparks(), Transform.ToLocal(stand + new Vector3(0, 1.5f, -.7f)));
        _hits = Add(Fx.Pictures(Icon.Target), Transform.ToLocal(stand + new Vector3(0, 2.6f, -.6f)));
    }

    public override void Begin(TrafficCar car, float duration)
    {
        _flash.Play();
        _hits.Play();
    }

    public override void End(TrafficCar car)
    {
        _flash.Stop();
        _hits.Stop();
    }
}
