namespace Engine;

/// <summary>Something that people walk around while it is on.</summary>
public sealed class GroundObstacle
{
    const float Clearance = .02f;

    readonly WalkableGround _ground;
    bool _isOn = true;

    internal GroundObstacle(WalkableGround ground, ConvexArea area) =>
        (_ground, Area, Outline) = (ground, area, area.Grown(Clearance));

    internal ConvexArea Area { get; }

    /// <summary>Where people turn on their way around it.</summary>
    internal ConvexArea Outline { get; }

    public bool IsOn
    {
        get => _isOn;
        set
        {
            if (_isOn == value)
                return;
            _isOn = value;
            _ground.Forget();
        }
    }
}
