using System.Numerics;
using Engine;

namespace Game;

/// <summary>The root of a level: everything that others need to find on it.</summary>
public sealed class Level(LevelMap map, Vector3 spawnPoint, IReadOnlyList<LevelPath> paths) : Component
{
    public LevelPlan Plan => map.Plan;
    public LevelMap Map => map;

    /// <summary>The lots in the order in which their businesses open.</summary>
    public IReadOnlyList<Site> Sites => map.Sites;

    /// <summary>Where cars appear, out of sight.</summary>
    public Vector3 SpawnPoint => spawnPoint;
    public IReadOnlyList<LevelPath> Paths => paths;
    public IReadOnlyList<LevelRoad> Roads => field ??= [.. Node.All<LevelRoad>()];

    /// <summary>One for each section.</summary>
    public IReadOnlyList<UnlockableRoadSegment> RoadSegments => field ??= [.. Node.All<UnlockableRoadSegment>()];

    public CameraLevelMovementBoundaries LevelBoundaries => field ??= CameraLimits.Level(map);

    /// <summary>What the camera can see, for each number of open businesses.</summary>
    public IReadOnlyList<CameraMovementBoundaries> Boundaries => field ??= CameraLimits.Steps(map);

    /// <summary>The lot of a business; nothing when the level has none of the kind.</summary>
    public Site? GetSite(StationId business) => Sites.FirstOrDefault(site => site.Plot.Business == business);
}
