using System.Numerics;

namespace Game;

/// <summary>Now and then a few birds fly over, with their shadows on the ground.</summary>
sealed class BirdFlight(LevelMap map) : Component
{
    const float Speed = 10, Height = 15, Beat = 7;

    /// <summary>Metres from the road where the mountains begin, and metres by which birds rise over them for each metre of their way.</summary>
    const float Valley = 15, Climb = .45f;

    static readonly (float Shortest, float Longest) Pause = (9, 26);

    /// <summary>How they keep to each other: the first leads.</summary>
    static readonly Vector3[] Places = [default, new(-1.9f, .4f, 2), new(2.1f, -.3f, 2.4f), new(-3.9f, .2f, 4.3f), new(4, .5f, 4.9f)];

    float _pause = 6, _way;
    Vector3 _from, _course;

    public static Node Make(LevelMap map)
    {
        var flock = new Node("birds") { new BirdFlight(map) };
        foreach (var place in Places)
        {
            var wings = new Node("wings") { Feathers(map.Plan.Land.Bird.Wings) };
            var bird = new Node("bird") { Feathers(map.Plan.Land.Bird.Body), wings, AirborneShadow.Make(map.Plan.Light, wings.Transform, new(1, .3f, .35f)) };
            bird.Transform.LocalPosition = place;
            bird.ActiveSelf = false;
            flock.Add(bird);
        }
        return flock;
    }

    /// <summary>Metres from the road to where nobody sees them any more. A wide window shows more of the land.</summary>
    static float Reach => Lying.IsNow ? 100 : 46;

    protected override void OnUpdate()
    {
        if (_pause > 0)
        {
            if ((_pause -= Delta) > 0)
                return;
            Begin();
        }
        _way += Speed * Delta;
        Transform.LocalPosition = _from + _course * _way + new Vector3(0, Math.Max(0, MathF.Abs(_way - Reach) - Valley) * Climb, 0);
        for (var i = 0; i < Places.Length; i++)
        {
            // Some strokes, then a while on still wings.
            var time = _way * .1f + i * .37f;
            var stroke = MathF.Sin(time * Beat) * Math.Clamp(MathF.Sin(time * 1.3f) * 2 + 1, .1f, 1);
            Node.Children[i].Children[0].Transform.LocalScale = new(1, .35f + stroke, 1);
        }
        if (_way < 2 * Reach)
            return;
        _pause = Runtime.Current.Random.Range(Pause.Shortest, Pause.Longest);
        foreach (var bird in Node.Children)
            bird.ActiveSelf = false;
    }

    void Begin()
    {
        var random = Runtime.Current.Random;
        var middle = new Vector3(map.Road.X(0), Height, random.Range(map.NorthernLots, map.SouthernLots));
        var angle = random.Range(-.7f, .7f) + (random.Next() < .5f ? 0 : MathF.PI);
        _course = new(MathF.Cos(angle), 0, MathF.Sin(angle));
        (_way, _from) = (0, middle - _course * Reach);
        Transform.LocalRotation = Rotations.Look(_course);
        var count = random.Range(2, Places.Length + 1);
        for (var i = 0; i < Places.Length; i++)
            Node.Children[i].ActiveSelf = i < count;
    }

    static MeshRenderer Feathers(Prop part) => new() { Mesh = part.Mesh, Material = SignPainter.Material, Moves = true };
}
