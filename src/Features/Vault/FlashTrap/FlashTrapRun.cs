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

    public override Node Guest(Kit kit, OperationState state)
    {
        var mesh = new MeshBuilder { CloseUp = true };
        Keepsakes.BuildFlashTrap(mesh);
        var camera = Kit.Make("camera", new ModelView(mesh.Build("camera at home").Placed(yaw: 20)) { Lighting = LightOf(state), Pitch = 8 });
        camera.Frame(1.5f);
        var room = Node.Ui("guest").With(camera.Fill(new(70, 30, 70, 10)));
        if (state != OperationState.Running)
            return room;
        var flash = kit.Icon(Surfaces.Halo(0xFFFFFF), 380).At(Corner.Center, -52, 12);
        flash.Node.Add(new Pulse(flash, .9f, 1.1f));
        return room.With(flash);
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
        // A car that has left and comes again pays again.
        _photographed.RemoveWhere(car => !_camera.IsNear(car.MovableTransform.Position));
    }
}
