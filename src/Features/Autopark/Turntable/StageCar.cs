using System.Numerics;

namespace Features;

/// <summary>A car on the stage, and the same once more upside down in the polished floor.</summary>
sealed class StageCar(Node turntable, Node mirror)
{
    /// <summary>The largest side of any car, in metres, where height and width count for more than length.</summary>
    const float Size = 4.75f, WidthWeight = 1.75f, HeightWeight = 1.7f;

    readonly Figure[] _figures = [new(turntable), new(mirror)];
    IReadOnlyList<CarAxle> _axles = [];
    ShowCarModel? _model;
    float _ahead;

    public float Scale { get; private set; } = 1;

    /// <summary>Metres of ground under it, to the side and along.</summary>
    public Vector2 Footprint { get; private set; }

    public bool IsSeen { set => Array.ForEach(_figures, figure => figure.Place.ActiveSelf = value); }

    /// <summary>How far it has driven from the middle of the turntable. Its wheels roll.</summary>
    public float Ahead
    {
        get => _ahead;
        set
        {
            var driven = (value - _ahead) / Scale;
            _ahead = value;
            // Beyond the polished disc there is nothing to be mirrored in.
            _figures[1].Whole.ActiveSelf = Math.Abs(value) < 3.2f;
            foreach (var figure in _figures)
                foreach (var (place, wheel) in figure.Wheels.Index())
                    wheel.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitX, -driven / _axles[place / 2].Radius) * wheel.LocalRotation;
        }
    }

    /// <param name="inSilver">The car hasn't been found yet.</param>
    public void Show(ShowCarModel model, bool inSilver)
    {
        var bounds = model.CloseUp().Bounds;
        var size = bounds.Size;
        (_model, _axles, _ahead) = (model, model.Wheels.Axles, 0);
        Scale = Size / Math.Max(size.Z, Math.Max(size.X * WidthWeight, size.Y * HeightWeight));
        Footprint = new Vector2(size.X, size.Z) * Scale;
        foreach (var figure in _figures)
            figure.Fill(model, bounds.Center.Z);
        Paint(inSilver);
    }

    public void Paint(bool inSilver)
    {
        foreach (var figure in _figures)
            figure.Paint(_model!, inSilver);
    }

    /// <param name="height">Metres above the floor.</param>
    /// <param name="squash">The car's size against the usual.</param>
    public void Stand(float height, Vector3 squash)
    {
        foreach (var figure in _figures)
            (figure.Place.Transform.LocalPosition, figure.Place.Transform.LocalScale) = (new(0, height, -_ahead), Scale * squash);
    }

    /// <param name="pitch">Degrees by which the body nods on its wheels,</param>
    /// <param name="lift">metres by which it bobs,</param>
    /// <param name="launch">and degrees by which all of the car leans back on its rear axle.</param>
    public void Lean(float pitch, float lift, float launch)
    {
        var rear = new Vector3(0, 0, -_axles[^1].Ahead);
        var back = Rotations.Euler(-launch, 0);
        foreach (var figure in _figures)
        {
            (figure.Whole.Transform.LocalPosition, figure.Whole.Transform.LocalRotation) = (rear - Vector3.Transform(rear, back), back);
            (figure.Body.Transform.LocalPosition, figure.Body.Transform.LocalRotation) = (new(0, lift / Scale, 0), Rotations.Euler(pitch, 0));
        }
    }

    sealed class Figure
    {
        readonly MeshRenderer _body = new() { Material = SignPainter.Material };
        readonly Node _centre = new("centre");

        public Figure(Node parent)
        {
            Body.Add(_body);
            Whole.Add(Body);
            _centre.Add(Whole);
            Place.Add(_centre);
            parent.Add(Place);
        }

        public Node Place { get; } = new("place");
        public Node Whole { get; } = new("whole");
        public Node Body { get; } = new("body");

        /// <summary>Two for each axle, the right one first.</summary>
        public List<Transform> Wheels { get; } = [];

        public void Fill(ShowCarModel model, float middle)
        {
            _centre.Transform.LocalPosition = new(0, 0, -middle);
            foreach (var wheel in Wheels)
                wheel.Node.Destroy();
            Wheels.Clear();
            foreach (var axle in model.Wheels.Axles)
                foreach (var side in new[] { 1, -1 })
                {
                    var wheel = new Node("wheel") { new MeshRenderer { Material = SignPainter.Material } };
                    wheel.Transform.LocalPosition = new(side * axle.HalfTrack, axle.Radius, -axle.Ahead);
                    wheel.Transform.LocalRotation = Rotations.Yaw(side < 0 ? 180 : 0);
                    Wheels.Add(wheel.Transform);
                    Whole.Add(wheel);
                }
        }

        public void Paint(ShowCarModel model, bool inSilver)
        {
            _body.Mesh = model.GetBody(inSilver);
            foreach (var (place, wheel) in Wheels.Index())
                wheel.Node.Require<MeshRenderer>().Mesh = model.GetWheel(place / 2, inSilver);
        }
    }
}
