namespace Engine;

/// <summary>Something that people walk around while it is on.</summary>
public sealed class GroundObstacle
{
    readonly WalkableGround _ground;
    bool _isOn = true;

    internal GroundObstacle(WalkableGround ground, ConvexArea area) => (_ground, Area) = (ground, area);

    internal ConvexArea Area { get; }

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
