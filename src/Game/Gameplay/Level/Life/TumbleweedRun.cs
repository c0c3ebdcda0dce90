using System.Numerics;
using Engine;

namespace Game;

/// <summary>Now and then the wind drives a tumbleweed between the lots and, in one leap, across the road and whoever waits in the driveways.</summary>
sealed class TumbleweedRun(LevelMap map) : Component
{
    const float Speed = 6.5f, Size = 1.5f, Start = -32, Leap = 10, LeapHeight = 3.5f;

    static readonly (float Shortest, float Longest) Pause = (5, 14);

    float _pause = 3, _east, _western, _eastern;

    public static Node Make(LevelMap map)
    {
        var weed = new Node("tumbleweed") { new MeshRenderer { Mesh = Plants.Tumbleweed.Mesh, Material = SignPainter.Material, Moves = true } };
        weed.Transform.LocalScale = new(Size);
        weed.ActiveSelf = false;
        weed.Add(AirborneShadow.Make(map.Plan.Light, weed.Transform, new(.3f)));
        return new Node("wind") { new TumbleweedRun(map), weed };
    }

    protected override void OnUpdate()
    {
        var weed = Node.Children[0];
        if (_pause > 0)
        {
            if ((_pause -= Delta) <= 0)
                Begin(weed);
            return;
        }
        _east += Speed * Delta;
        if (_east > -Start)
        {
            _pause = Runtime.Current.Random.Range(Pause.Shortest, Pause.Longest);
            weed.ActiveSelf = false;
            return;
        }
        var z = float.Lerp(_western, _eastern, Math.Clamp((_east + Leap) / (2 * Leap), 0, 1));
        var x = map.Road.X(z) + _east;
        var leap = Math.Max(0, 1 - MathF.Pow(_east / Leap, 4)) * LeapHeight;
        Transform.LocalPosition = new(x, GroundView.Height(map, x, z) + Size / 2 + MathF.Abs(MathF.Sin(_east * .8f)) * .45f + leap, z);
        weed.Transform.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, -2 * _east / Size);
    }

    void Begin(Node weed)
    {
        var row = Runtime.Current.Random.Range(0, (int)((map.SouthernLots - map.NorthernLots) / Site.Row)) * Site.Row;
        (_east, _western, _eastern) = (Start, map.WesternGap - row, map.EasternGap - row);
        weed.ActiveSelf = true;
    }
}
