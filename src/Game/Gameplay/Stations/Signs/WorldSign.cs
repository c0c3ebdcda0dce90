using System.Numerics;

namespace Game;

/// <summary>Lets a part of the interface stand over something on the level, turned to the camera and never behind a roof.</summary>
public sealed class WorldSign : Component
{
    /// <summary>Metres of a canvas unit: at the usual distance, parts are as large as on the screen.</summary>
    const float Unit = 41f / 1320;

    /// <summary>The share of the way to the camera that a sign comes forward. It shrinks by as much, so nobody notices.</summary>
    const float Forward = .4f;

    IDisposable? _placing;
    float _magnification;

    /// <summary>What the sign seems to stand over.</summary>
    public Vector3 Place { get; set; }

    /// <summary>Whether the sign grows as much as the world when the view comes closer. Most grow less, or they would hide what the player wants to see.</summary>
    public bool GrowsWithWorld { get; set; }

    /// <param name="kind">Decides which sign lies on top where several overlap.</param>
    public static WorldSign Of(WorldObjectRenderType kind, params ReadOnlySpan<Node> parts)
    {
        var sign = new WorldSign();
        var node = Node.Ui($"{kind}");
        node.Layer = WorldUIService.Layer;
        node.Add(new Canvas { InWorld = true, Order = (int)kind });
        node.Add(sign);
        node.Add(parts);
        return sign;
    }

    protected override void OnEnable()
    {
        _placing = Runtime.Current.Loop.On(Phase.BeforeDraw, Follow, nameof(WorldSign));
        Follow();
    }

    protected override void OnDisable() => _placing?.Dispose();

    void Follow()
    {
        if (Runtime.Current.World.MainCamera?.Transform is not { } camera)
            return;
        var place = Vector3.Lerp(Place, camera.Position, Forward);
        var magnification = ScreenFit.Magnification(Runtime.Current.Screen.Aspect);
        if (Transform.Position == place && Transform.Rotation == camera.Rotation && _magnification == magnification)
            return;
        _magnification = magnification;
        Transform.SetPose(place, camera.Rotation);
        var nearness = GrowsWithWorld ? 1 : Math.Min(1, Vector3.Distance(Place, camera.Position) / LevelView.Usual / magnification);
        Transform.LocalScale = new(Unit * (1 - Forward) * MathF.Sqrt(nearness));
    }
}
