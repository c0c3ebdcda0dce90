using Engine;

namespace Game;

/// <summary>The kitchen steams, and whoever has tasted it is in love.</summary>
sealed class KitchenShow : ServiceShow
{
    ParticleSystem _steam;

    protected override void Build() => _steam = Add(Fx.Smoke(Color.White, .6f), Lot(1.4f, 3.9f, -5.6f));

    public override void Begin(TrafficCar car, float duration) => _steam.Play();

    public override void End(TrafficCar car)
    {
        _steam.Stop();
        Fx.Play(Node, Fx.Fountain(Icon.Heart, 5, .55f), Station.CarPoint + new System.Numerics.Vector3(0, 1.6f, 0));
    }
}
