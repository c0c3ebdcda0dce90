using System.Numerics;
using Engine;
using R3;

namespace Game;

/// <summary>Lets a part of the interface stand over something on the level, turned to the camera and never behind a roof.</summary>
public sealed class WorldSign : Component
{
    const float FadeTime = .3f;

    /// <summary>Metres of a canvas unit: at the usual distance, parts are as large as on the screen.</summary>
    const float Unit = 41f / 1320;

    /// <summary>The share of the way to the camera that a sign comes forward. It shrinks by as much, so nobody notices.</summary>
    const float Forward = .4f;

    readonly Group _group = new();
    WorldUIService _worldUi;
    IDisposable? _placing;

    /// <summary>What the sign seems to stand over.</summary>
    public Vector3 Place { get; set; }

    public static WorldSign Of(string name, WorldObjectRenderType order, params ReadOnlySpan<Node> parts)
    {
        var sign = new WorldSign();
        var node = Node.Ui(name);
        node.Add(new Canvas { InWorld = true, Order = (int)order });
        node.Add(sign._group);
        node.Add(sign);
        node.Add(parts);
        return sign;
    }

    public void Construct(WorldUIService worldUi) => _worldUi = worldUi;

    protected override void OnCreate()
    {
        Show(_worldUi.IsShown.CurrentValue, 0);
        Own(_worldUi.IsShown.Skip(1).Subscribe(isShown => Show(isShown, FadeTime)));
    }

    protected override void OnEnable()
    {
        _placing = Runtime.Current.Loop.On(Phase.BeforeDraw, Follow, nameof(WorldSign));
        Follow();
    }

    protected override void OnDisable() => _placing?.Dispose();

    void Show(bool isShown, float duration)
    {
        _group.BlocksTaps = _group.Interactable = isShown;
        _ = _group.FadeTo(isShown ? 1 : 0, duration);
    }

    void Follow()
    {
        if (Runtime.Current.World.MainCamera?.Transform is not { } camera)
            return;
        var place = Vector3.Lerp(Place, camera.Position, Forward);
        if (Transform.Position == place && Transform.Rotation == camera.Rotation)
            return;
        Transform.SetPose(place, camera.Rotation);
        Transform.LocalScale = new(Unit * (1 - Forward));
    }
}
