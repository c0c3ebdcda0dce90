using System.Numerics;

namespace Events;

/// <summary>The visitors' saucer over the road, with its beam, the cow, and the drivers who are back.</summary>
sealed class RoadSaucer(Level level) : Component
{
    const float FlightTime = 2.2f, LiftTime = 1.3f, Scale = 1.35f, Edge = 3.8f;

    const float Shoulder = 4.6f;
    const string Lifted = "lifted";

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
        foreach (var part in saucer._ship.All<MeshRenderer>())
            part.Moves = true;
        saucer._beam.Transform.LocalPosition = level.Map.Anchors.UfoZoomPoint;
        saucer._beam.ActiveSelf = false;
        level.Node.Add(new Node("visitors") { saucer, saucer._ship, saucer._beam });
        saucer.Node.ActiveSelf = false;
        return saucer;
    }

    /// <param name="atOnce">It vanishes without flying away.</param>
    public void Show(bool isShown, bool atOnce)
    {
        if (_isShown == isShown)
            return;
        _isShown = isShown;
        _ship.Transform.KillTweens();
        if (atOnce)
        {
            foreach (var lifted in Node.Children.Where(thing => thing.Name == Lifted).ToArray())
                lifted.Destroy();
            foreach (var person in _returned)
                person.ActiveSelf = false;
            _beam.ActiveSelf = Node.ActiveSelf = false;
            return;
        }
        // Cars that are on their way up still get there.
        var wait = _beam.ActiveSelf ? LiftTime : 0;
        _beam.ActiveSelf = false;
        Node.ActiveSelf = true;
        foreach (var person in _returned.Where(person => person.ActiveSelf))
        {
            person.Transform.KillTweens();
            person.ScaleTo(.01f, .3f).Ease(Ease.InBack).Link(person).OnComplete(() => person.ActiveSelf = false);
        }
        var flight = isShown ? level.Map.Anchors.UfoFlightIn : level.Map.Anchors.UfoFlightOut;
        _ship.MoveAlong(flight, FlightTime).Ease(isShown ? Ease.OutCubic : Ease.InCubic).Delay(wait).Link(Node).OnComplete(() => (isShown ? _beam : Node).ActiveSelf = isShown);
    }

    /// <summary>Lets a copy of the car float up into the saucer. Its driver is back before it has arrived.</summary>
    public void Lift(TrafficCar car)
    {
        if (!Runtime.Current.Display.IsWatched)
            return;
        var lifted = new Node(Lifted);
        lifted.Transform.SetPose(car.MovableTransform.Position, car.MovableTransform.Rotation);
        foreach (var look in car.MovableTransform.Node.All<MeshRenderer>(includeInactive: false).Where(look => !look.Material.Transparent))
        {
            var part = new Node(look.Node.Name) { new MeshRenderer { Mesh = look.Mesh, Material = look.Material, Tint = look.Tint, Moves = true } };
            var matrix = look.Transform.WorldMatrix;
            part.Transform.LocalScale = new(new Vector3(matrix.M11, matrix.M12, matrix.M13).Length(), new Vector3(matrix.M21, matrix.M22, matrix.M23).Length(), new Vector3(matrix.M31, matrix.M32, matrix.M33).Length());
            lifted.Add(part);
            part.Transform.SetPose(look.Transform.Position, look.Transform.Rotation);
        }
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
            var z = level.Map.Anchors.UfoZoomPoint.Z + 1.6f + _returned.Count * 1.2f;
            var side = level.Sites[0].ToRoad;
            person.Transform.SetPose(level.Map.Road.At(Shoulder * side, z) with { Y = 0 }, Rotations.Yaw(180 + 30 * side));
            person.ActiveSelf = false;
            _returned.Add(person);
            Node.Add(person);
        }
        var back = _returned[_next++ % _returned.Count];
        if (back.ActiveSelf)
            return;
        back.ActiveSelf = true;
        back.ScaleTo(Physique.Scale, .35f).From(Vector3.Zero).Ease(Ease.OutBack).Link(back);
    }
}
