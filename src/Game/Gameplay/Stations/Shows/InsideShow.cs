using Engine;

namespace Game;

/// <summary>Nobody sees what happens behind the door, but the air above it tells.</summary>
sealed class InsideShow(Sprite picture) : ServiceShow
{
    ParticleSystem _pictures;

    protected override void Build()
    {
        var door = Station.Building.Service.Errand!.Place(Site, Station.Index);
        _pictures = Add(Fx.Pictures(picture), Transform.ToLocal(door + new System.Numerics.Vector3(0, 2.4f, .4f)));
    }

    public override void Begin(TrafficCar car, float duration) => _pictures.Play();
    public override void End(TrafficCar car) => _pictures.Stop();
}
