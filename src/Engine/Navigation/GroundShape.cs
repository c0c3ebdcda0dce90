using System.Numerics;

namespace Engine;

/// <summary>
/// A convex piece of the ground plane, in the node's own space, that people know of while it is enabled. Moving it
/// counts from the next time it is enabled.
/// </summary>
public abstract class GroundShape(Vector2[] corners) : Component
{
    IDisposable? _shape;

    protected internal override void OnEnable() =>
        _shape = AddTo(Runtime.Current.Ground, [.. corners.Select(corner =>
        {
            var world = Transform.ToWorld(new(corner.X, 0, corner.Y));
            return new Vector2(world.X, world.Z);
        })]);

    protected internal override void OnDisable() => _shape?.Dispose();

    private protected abstract IDisposable AddTo(WalkableGround ground, Vector2[] corners);

    private protected static Vector2[] Box(Vector2 size) =>
        [-size / 2, new(size.X / 2, -size.Y / 2), size / 2, new(-size.X / 2, size.Y / 2)];
}

/// <summary>Ground to walk on. Areas may overlap, and those that touch are one.</summary>
public sealed class WalkableArea(params Vector2[] corners) : GroundShape(corners)
{
    /// <summary>A rectangle around the node.</summary>
    public WalkableArea(Vector2 size) : this(Box(size)) { }

    private protected override IDisposable AddTo(WalkableGround ground, Vector2[] corners) => ground.Add(corners);
}

/// <summary>Something to walk around.</summary>
public sealed class WalkObstacle(params Vector2[] corners) : GroundShape(corners)
{
    /// <summary>A rectangle around the node.</summary>
    public WalkObstacle(Vector2 size) : this(Box(size)) { }

    private protected override IDisposable AddTo(WalkableGround ground, Vector2[] corners) => ground.AddObstacle(corners);
}
