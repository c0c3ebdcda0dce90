using System.Numerics;

namespace Game;

/// <summary>Now and then the wind drives a tumbleweed between the lots and, in one leap, across the road. It whirls up over the cars in its way.</summary>
sealed class TumbleweedRun : Component
{
    const float Speed = 6.5f, Size = 1.5f, Start = -32, Leap = 10, LeapHeight = 3.5f;

    /// <summary>Metres before a car at which it begins to rise.</summary>
    const float Draught = 3;

    /// <summary>Metres over which it grows and shrinks at the ends of its way, which a wide window shows.</summary>
    const float Ends = 4;

    static readonly (float Shortest, float Longest) Pause = (5, 14);

    readonly LevelMap _map;
    readonly Action<TrafficCar> _whirl;
    TrafficService? _traffic;
    float _pause = 3, _east, _western, _eastern, _height;
    Vector3 _ground;

    TumbleweedRun(LevelMap map) => (_map, _whirl) = (map, Whirl);

    public static Node Make(LevelMap map)
    {
        var weed = new Node("tumbleweed") { new MeshRenderer { Mesh = Plants.Tumbleweed.Mesh, Material = SignPainter.Material, Moves = true } };
        weed.Transform.LocalScale = new(Size);
        weed.ActiveSelf = false;
        weed.Add(AirborneShadow.Make(map.Plan.Light, weed.Transform, new(.3f)));
        return new Node("wind") { new TumbleweedRun(map), weed };
    }

    void Construct(TrafficService traffic) => _traffic = traffic;

    protected override void OnUpdate()
    {
        var weed = Node.Children[0];
        if (_pause > 0)
        {
            if ((_pause -= Delta) > 0)
                return;
            Begin(weed);
        }
        _east += Speed * Delta;
        if (_east > -Start)
        {
            _pause = Runtime.Current.Random.Range(Pause.Shortest, Pause.Longest);
            weed.ActiveSelf = false;
            return;
        }
        var z = float.Lerp(_western, _eastern, Math.Clamp((_east + Leap) / (2 * Leap), 0, 1));
        var x = _map.Road.X(z) + _east;
        _ground = new(x, GroundView.Height(_map, x, z), z);
        _height = MathF.Abs(MathF.Sin(_east * .8f)) * .45f + Math.Max(0, 1 - MathF.Pow(_east / Leap, 4)) * LeapHeight;
        _traffic?.Paths.ForEach(_whirl);
        Transform.LocalPosition = _ground + new Vector3(0, Size / 2 + _height, 0);
        weed.Transform.LocalScale = new(Size * Math.Clamp((-Start - MathF.Abs(_east)) / Ends, 0, 1));
        weed.Transform.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, -2 * _east / Size);
    }

    void Whirl(TrafficCar car)
    {
        var body = car.MovableTransform;
        var near = Math.Clamp(1 - (car.Kind.Distance(body.Position, body.Rotation, _ground) - Size / 2) / Draught, 0, 1);
        _height = Math.Max(_height, near * near * (3 - 2 * near) * (body.Position.Y + car.Kind.Height - _ground.Y));
    }

    void Begin(Node weed)
    {
        var row = Runtime.Current.Random.Range(0, (int)((_map.SouthernLots - _map.NorthernLots) / Site.Row)) * Site.Row;
        (_east, _western, _eastern) = (Start, _map.WesternGap - row, _map.EasternGap - row);
        weed.ActiveSelf = true;
    }
}
