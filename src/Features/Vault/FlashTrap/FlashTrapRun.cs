using System.Numerics;

namespace Features;

/// <summary>A speed camera by the road. Each customer who passes has his picture taken, and pays for it.</summary>
sealed class FlashTrapRun(OperationDesk desk, Infos infos) : TimedOperation(Photos, desk)
{
    static readonly OperationPlan Photos = new("flash_trap", PrefKeys.FlashTrapVaultCard, VaultKeys.FlashTrapTimedOperationTimer, PrefKeys.FlashTrapZoomedOnLevel, InvestorsACar: .04);
    static readonly Vector3 OverCamera = new(0, 2.8f, 0);

    readonly HashSet<TrafficCar> _photographed = [];
    FlashTrapCamera _camera;

    protected override Vector3 Place => _camera.Transform.Position;

    public override void OnAwake()
    {
        _camera = FlashTrapCamera.Create(Level);
        base.OnAwake();
    }

    protected override void Show(bool isAtWork) => _camera.Show(isAtWork);

    protected override void Watch()
    {
        foreach (var car in infos.All<TrafficCar>())
            if (_camera.Sees(car.MovableTransform.Position) && _photographed.Add(car))
            {
                Pay(car.MovableTransform.Position, Place + OverCamera);
                _camera.Flash();
            }
        // Who has left and comes again, pays again.
        _photographed.RemoveWhere(car => !_camera.IsNear(car.MovableTransform.Position));
    }
}
