using System.Numerics;

namespace Events;

/// <summary>The visitors' saucer over the road, with its beam, the cow, and the drivers who are back.</summary>
sealed class RoadSaucer(Level level) : Component
{
    const float FlightTime = 2.2f, LiftTime = 1.3f, Scale = 1.35f, Edge = 3.8f;

    static readonly Vector3 Shoulder = new(-4.6f, 0, 3.4f);

    static readonly Prop Rim = new("edge of the light", mesh => mesh.Lathe(default, [(Edge + .14f, .07f), (Edge - .14f, .07f)], [Finish.Neon(0xF4FFD8)], 40, Caps.None));

    readonly Node _ship = new Visitors().Ship.Scaled(Scale), _beam = new("beam");
    readonly List<Node> _returned = [];
    int _next;
    bool _isShown;

    /// <summary>The saucer has arrived, and its beam is on.</summary>
    public bool IsThere => _beam.ActiveSelf;

    public static RoadSaucer Create(Level level)
    {
        var saucer = new RoadSaucer(level);
        var cow = new Node("passenger") { Stages.Model("cow abroad", Cow.Build).Placed().Turning(Vector3.UnitY, -30) }.At(0, 6.5f, -.6f).Floating(.7f, 4.4f);
        saucer._beam.Add(Fx.Ray(Color.Hex(0xF4FF5C), Edge, 1.4f, 13, 1.1f), new Node("edge") { new MeshRenderer { Mesh = Rim.Mesh, Material = SignPainter.Material, CastsShadow = false } }, cow);
        saucer._beam.Transform.LocalPosition = level.Map.Anchors.UfoZoomPoint;
        saucer._beam.ActiveSelf = false;
        level.Node.Add(new Node("visitors") { saucer, saucer._ship, saucer._beam });
        saucer.Node.ActiveSelf = false;
        return saucer;
    }

    public void Show(bool isShown)
    {
        if (_isShown == isShown)
            return;
        _isShown = isShown;
        _beam.ActiveSelf = false;
        _ship.Transform.KillTweens();
        Node.ActiveSelf = true;
        var flight = isShown ? level.Map.Anchors.UfoFlightIn : level.Map.Anchors.UfoFlightOut;
        _ship.MoveAlong(flight, FlightTime).Ease(isShown ? Ease.OutCubic : Ease.InCubic).Link(Node).OnComplete(() => (isShown ? _beam : Node).ActiveSelf = isShown);
    }

    /// <summary>Lets a copy of the car float up into the saucer. Its driver is back before it has arrived.</summary>
    public void Lift(TrafficCar car)
    {
        if (!Runtime.Current.Display.IsWatched)
            return;
        var look = car.FakeCar.Body.Node.Require<MeshRenderer>();
        var lifted = new Node("lifted") { new MeshRenderer { Mesh = look.Mesh, Material = look.Material, Tint = look.Tint, Moves = true } };
        lifted.Transform.SetPose(car.MovableTransform.Position, car.MovableTransform.Rotation);
        Node.Add(lifted);
        lifted.RotateTo(lifted.Transform.Rotation * Rotations.Euler(35, 150, 20), LiftTime).Ease(Ease.OutSine).Link(lifted);
        lifted.ScaleTo(.15f, LiftTime).Ease(Ease.InQuad).Link(lifted);
        lifted.MoveTo(level.Map.Anchors.UfoIntake, LiftTime).Ease(Ease.InSine).Link(lifted).OnComplete(lifted.Destroy);
        if (Vector3.Distance(car.MovableTransform.Position, level.Map.Anchors.UfoZoomPoint) < 2 * Edge)
            Return();
    }

    /// <summary>Shows a driver who is back. He wears feelers now.</summary>
    void Return()
    {
        const int few = 3;
        if (_returned.Count < few)
        {
            var look = Crowd.Drivers[_returned.Count * 4];
            var person = Habit.Of(look with { Extras = [.. look.Extras, Extra.Antennae], Hat = null }, "Waving", 3);
            person.Transform.SetPose(level.Map.Anchors.UfoZoomPoint + Shoulder with { Z = Shoulder.Z + _returned.Count * 1.5f }, Rotations.Yaw(150));
            _returned.Add(person);
            Node.Add(person);
        }
        var back = _returned[_next++ % _returned.Count];
        back.Transform.KillTweens();
        back.ActiveSelf = true;
        back.ScaleTo(Physique.Scale, .35f).From(Vector3.Zero).Ease(Ease.OutBack).Link(back);
    }
}
