namespace Events;

/// <summary>Gives every tank the turret of its model, in the colour that it has been painted.</summary>
sealed class CorkGuns : Component
{
    readonly Dictionary<TrafficCar, (MeshRenderer Body, MeshRenderer Turret, MeshRenderer Gun)> _tanks = [];
    Infos _infos;

    public void Construct(Infos infos) => _infos = infos;

    protected override void OnLateUpdate()
    {
        var cars = _infos.All<TrafficCar>();
        for (var i = 0; i < cars.Count; i++)
        {
            if (!_tanks.TryGetValue(cars[i], out var tank))
                _tanks[cars[i]] = tank = Fit(cars[i]);
            if (tank.Turret.Tint != tank.Body.Tint)
                tank.Turret.Tint = tank.Gun.Tint = tank.Body.Tint;
        }
    }

    static (MeshRenderer, MeshRenderer, MeshRenderer) Fit(TrafficCar car)
    {
        var turret = car.Turret!.Node;
        var (dome, gun) = (turret.Get<MeshRenderer>()!, turret.Children[0].Get<MeshRenderer>()!);
        (dome.Mesh, gun.Mesh) = (((ToyTank)car.Kind.Model).Turret.Mesh, ToyTank.Barrel.Mesh);
        turret.Transform.LocalPosition = ToyTank.Neck;
        return (car.FakeCar.Body.Node.Get<MeshRenderer>()!, dome, gun);
    }
}
