namespace Game;

/// <summary>A stretch of a path that runs over a road. Both ends belong to it.</summary>
public readonly record struct RoadPathInfo(float StartDistance, float EndDistance)
{
    public bool Contains(float distance) => StartDistance <= distance && distance <= EndDistance;
}
