namespace Game;

// What a car is put together from.
partial class TrafficCar
{
    public FakeCar FakeCar { get; private init; }
    public CarRecolorer Recolorer { get; private init; }
    public CarTrouble Trouble { get; private set; }
    public CarCargo Cargo { get; private set; }
    public CarStunts Stunts { get; private set; }
    public CarWheels Wheels { get; private set; }
    public CarTrailer? Trailer { get; private set; }

    /// <summary>Only tanks have one.</summary>
    public TankTurret? Turret { get; private init; }

    /// <summary>Makes a new car of a kind. It gets its colour when it is first used.</summary>
    public static TrafficCar Build(CarKind kind)
    {
        var look = new MeshRenderer { Mesh = kind.Model.Mesh(CarPaint.All[0], withWheels: false), Material = SignPainter.Material, Moves = true };
        var body = new Node("body") { look };
        var movable = new Node("movable") { new GroundShadow { Box = look.Mesh.Bounds }, new HeadLights(kind) };
        var turret = kind.Model.Gun is { } gun ? TankTurret.Make(gun) : null;
        var car = new TrafficCar
        {
            Kind = kind, MovableTransform = movable.Transform, FakeCar = new(kind.Model.Wheels) { Body = body.Transform },
            Recolorer = new(kind, look, turret), Turret = turret,
        };
        car.Wheels = new(car, body);
        body.Add(car.Recolorer);
        body.Add(kind.Model.Life());
        body.Add(car.Trouble = new(car));
        body.Add(car.Cargo = new(car));
        if (turret is not null)
            body.Add(turret.Node);
        movable.Add(car.FakeCar);
        movable.Add(new Node("stunts") { (car.Stunts = new(car)), body });
        if (kind.Trailer is not null)
            movable.Add((car.Trailer = CarTrailer.Make(car, kind.Trailer)).Node);
        _ = new Node(kind.Model.Name) { car, movable };
        return car;
    }
}
