using System.Numerics;

namespace Stories;

/// <summary>What bad fuel does to a car of the traffic. Disposing it makes the car as good as new, and lets it drive on.</summary>
sealed class BadFuelTutorialCar : IDisposable
{
    readonly Node _bonnet = new("bonnet"), _obstacle = new("obstacle") { ActiveSelf = false };
    readonly ParticleSystem _fumes = Fx.Fumes(), _fire = Fx.Blaze(), _soot = Fx.Soot(1.2f);

    public BadFuelTutorialCar(TrafficCar car)
    {
        Car = car;
        _bonnet.Transform.LocalPosition = new(0, 1, .9f - car.Kind.Front);
        _bonnet.Add(new Node("fumes") { _fumes }, new Node("fire") { _fire }, new Node("soot") { _soot });
        _soot.Transform.LocalPosition = new(0, 1.3f, 0);
        _obstacle.Add(new WalkObstacle(new Vector2(car.Kind.Width, car.Kind.Front + car.Kind.Back)));
        car.MovableTransform.Node.Add(_bonnet, _obstacle);
        _fumes.Play();
    }

    public TrafficCar Car { get; }

    /// <summary>The car has just turned into its lane, where the others still wait behind it.</summary>
    public bool IsOnTheRoad => Car.CurrentRoad[Car.ParameterIndex].Joins is not null && Car.PathEnd - Car.CurrentTravelledRoadDistance < .7f;

    /// <summary>Lets the car go on slowly, for it won't get far.</summary>
    public TrafficCar Sputter()
    {
        Car.LocalMaxSpeedCoefficient = .4f;
        return Car;
    }

    public void Explode()
    {
        _obstacle.ActiveSelf = true;
        _fumes.Stop();
        _fire.Play();
        _soot.Play();
        Fx.Play(_bonnet, Fx.Explosion(), _bonnet.Transform.Position);
        _ = Car.FakeCar.Body.PunchScale(new Vector3(.15f, .45f, .1f), .7f, 8);
        Car.FakeCar.Limp = 6;
    }

    public void DisableFire()
    {
        _fire.Stop();
        _soot.Stop();
    }

    public void Mend() => Car.FakeCar.Limp = 0;

    public void Dispose()
    {
        if (!_bonnet.Exists())
            return;
        _bonnet.Destroy();
        _obstacle.Destroy();
        Mend();
        Car.LocalMaxSpeedCoefficient = 1;
        Car.ReturnMotion();
    }
}
