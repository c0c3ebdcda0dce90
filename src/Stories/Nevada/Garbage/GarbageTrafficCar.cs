using System.Numerics;

namespace Stories;

/// <summary>The villain's garbage truck: a car of the traffic, with a bin that tips.</summary>
sealed class GarbageTrafficCar(TrafficCar car, Node bin, Node load) : Component
{
    const float Tipped = 52;

    public static readonly CarKind Kind = new(new GarbageTruckModel()) { CarType = CarType.Truck, TopSpeed = 9, Acceleration = 5 };

    public TrafficCar TrafficCar => car;

    /// <summary>Makes a garbage truck of a car of its <see cref="Kind"/>.</summary>
    public static GarbageTrafficCar On(TrafficCar car)
    {
        car.Recolorer.SetColor(CarSubtype.White);
        car.Node.All<GarbageTrafficCar>().FirstOrDefault()?.Node.Destroy();
        var load = new Node("load") { new MeshRenderer { Mesh = GarbageModels.Load, Material = SignPainter.Material, Moves = true } };
        var bin = new Node("bin") { new MeshRenderer { Mesh = GarbageModels.Bin, Material = SignPainter.Material, Moves = true }, load };
        bin.Transform.LocalPosition = GarbageTruckModel.Hinge;
        var truck = new GarbageTrafficCar(car, bin, load);
        bin.Add(truck);
        car.FakeCar.Body.Node.Add(bin);
        return truck;
    }

    /// <summary>Tips the bin. Ends when the load slides out.</summary>
    public async Task DumpGarbage(CancellationToken token)
    {
        _ = bin.RotateLocalTo(Rotations.Euler(-Tipped, 0), 1.3f).Delay(.4).Ease(Ease.InOutSine).Link(bin);
        _ = load.MoveLocalZTo(1.8f, .45f).Delay(1.35).Ease(Ease.InQuad).Link(load).OnComplete(() => load.ActiveSelf = false);
        await Wait.Seconds(1.65, token);
    }

    /// <summary>Takes the load away, however far the dumping has got.</summary>
    public void DriveOff()
    {
        if (!car.ForceStopped)
            return;
        load.ActiveSelf = false;
        bin.Transform.KillTweens();
        _ = bin.RotateLocalTo(Quaternion.Identity, .7f).Link(bin);
        car.ReturnMotion();
    }
}
