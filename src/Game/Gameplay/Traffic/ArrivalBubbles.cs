using System.Numerics;
using R3;

namespace Game;

/// <summary>Drivers who are about to get a place think of what they came for, or of who should be there to serve them, until somebody does.</summary>
public sealed class ArrivalBubbles(Infos infos, Linker lifetime, TrafficService traffic, ICurrentLevel level) : BaseSystem(infos, lifetime)
{
    static readonly SpriteShelf Shelf = new();

    protected override void OnSystemEnable() => Lifetime.Own(traffic.Arriving.Subscribe(arrival => Show(arrival.Car, arrival.Destination)));

    void Show(TrafficCar car, ICarDestination destination)
    {
        if (!level.Level.IsDressed || !car.MovableTransform.Node.ActiveSelf)
            return;
        car.MovableTransform.Node.Add(new Node("thought") { new SpriteRenderer(), new Thought(car, destination) });
    }

    static Sprite Bubble(Sprite icon) => Shelf.Get(icon, () => new(130, 140, canvas =>
    {
        canvas.Part(Shape.Path("M65 8 C102 8 124 30 124 60 C124 92 100 110 72 111 L62 132 L52 110 C26 106 6 88 6 60 C6 30 28 8 65 8 Z", 4), 0xFFFFFF, 0xE4ECF8);
        canvas.Placed(28, 22, .74f, () => icon.Drawing!.Draw(canvas, icon.Size));
    }) { Bleed = new(12) });

    sealed class Thought(TrafficCar car, ICarDestination destination) : Component
    {
        const float Height = 2.2f, PopTime = .3f;

        readonly Vector3 _place = new(destination.LeftBubble ? -.8f : .8f, 3.2f, 0);
        bool _isOver;

        protected override void OnCreate()
        {
            // Scenes hide it, as they do signs.
            Node.Layer = WorldUIService.Layer;
            _ = this.ScaleTo(1, PopTime).From(default).Ease(Ease.OutBack);
        }

        protected override void OnUpdate()
        {
            if (car.Station != destination.Station)
            {
                Node.Destroy();
                return;
            }
            if (Runtime.Current.World.MainCamera?.Transform is { } camera)
                Transform.SetPose(car.MovableTransform.Position + _place, camera.Rotation);
            var picture = Node.Require<SpriteRenderer>();
            picture.Sprite = Bubble(destination is WaystallBuilding { IsEligibleForNoWorkerIcon: true } ? Icon.Worker : ServiceKind.Of(destination.Station.Type).Icon);
            picture.Size = picture.Sprite.Size * (Height / picture.Sprite.Size.Y);
            if (_isOver || !car.ServingStarted)
                return;
            _isOver = true;
            _ = this.ScaleTo(0, PopTime).OnComplete(Node.Destroy);
        }
    }
}
