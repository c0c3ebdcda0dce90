using System.Numerics;

namespace Game;

/// <summary>A road surface, open while its node is active.</summary>
/// <param name="roadId">Several roads may share one id.</param>
/// <param name="covers">Whether the surface lies below a point.</param>
public sealed class LevelRoad(string roadId, Func<Vector3, bool> covers) : Component
{
    public event Action<LevelRoad>? StateChanged;

    public string RoadId => roadId;
    public bool Active { get; private set; }

    public bool Covers(Vector3 point) => covers(point);

    protected override void OnEnable() => Change(true);
    protected override void OnDisable() => Change(false);

    void Change(bool active)
    {
        Active = active;
        StateChanged?.Invoke(this);
    }
}
