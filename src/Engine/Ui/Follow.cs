using System.Numerics;

namespace Engine;

/// <summary>Keeps its node over something that moves: a part of the interface, or of the world as a camera sees it.</summary>
public class Follow : Component
{
    IDisposable? _placing;

    /// <summary>None: the node stays where it is.</summary>
    public Transform? Target { get; set; }

    /// <summary>Who sees the target. None for parts of the interface.</summary>
    public Camera? Camera { get; set; }

    /// <summary>How far from a target in the world, in metres.</summary>
    public Vector3 Beside { get; set; }

    /// <summary>In canvas units.</summary>
    public Vector2 Offset { get; set; }

    /// <summary>Goes there at once. It happens by itself before each frame is drawn.</summary>
    public void Place()
    {
        if (Target is { } target && target.Node.Exists() && Node.GetInParents<Canvas>()?.Root is { } canvas)
        {
            var place = Camera is { } camera
                ? new Vector3(canvas.FromScreen(Flat(camera.WorldToViewport(target.Position + Beside)) * Runtime.Current.Screen.Size), 0)
                : target.ToWorld(target is Rect rect ? new(rect.Center, 0) : Vector3.Zero);
            Transform.Position = place + new Vector3(Offset, 0);
        }
        OnPlaced();
    }

    private protected virtual void OnPlaced() { }

    internal override void OnSwitched(bool on)
    {
        _placing?.Dispose();
        _placing = on ? Runtime.Current.Loop.On(Phase.BeforeDraw, Place, nameof(Follow)) : null;
        if (on)
            Place();
    }

    static Vector2 Flat(Vector3 point) => new(point.X, point.Y);
}
