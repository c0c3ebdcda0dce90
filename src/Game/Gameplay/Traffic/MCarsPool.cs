namespace Game;

/// <summary>Cars that have left wait here for their next visit.</summary>
public sealed class MCarsPool : Component
{
    readonly Dictionary<CarKind, Queue<TrafficCar>> _free = [];

    /// <summary>The car of a kind that has waited longest, or a new one. It is still inactive.</summary>
    public TrafficCar GetPooledCar(CarKind kind, bool isPassing = false)
    {
        if (!_free.TryGetValue(kind, out var free))
            _free[kind] = free = new();
        if (!free.TryDequeue(out var car))
            car = SpawnNewCar(kind);
        car.IsPassing = isPassing;
        car.PoolSpawn();
        return car;
    }

    public void ReturnCar(TrafficCar car)
    {
        car.PoolReset();
        car.Node.ActiveSelf = false;
        car.Node.SetParent(Node, Keep.Local);
        _free[car.Kind].Enqueue(car);
    }

    TrafficCar SpawnNewCar(CarKind kind)
    {
        // Made under a parent that is switched off, so that no system hears of the car before it is placed.
        var waiting = new Node("new") { ActiveSelf = false };
        Node.Add(waiting);
        var car = kind.Template.Create(waiting);
        car.Node.ActiveSelf = false;
        car.Node.SetParent(Node, Keep.Local);
        waiting.Destroy();
        return car;
    }
}
