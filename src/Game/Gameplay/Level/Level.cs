using System.Numerics;

namespace Game;

/// <summary>The root of a level: everything that others need to find on it.</summary>
public sealed class Level : Component
{
    internal Level(LevelMap map, RoadNetwork roads) => (Map, SpawnPoint, Paths, Lanes) = (map, roads.Spawn, roads.Paths, roads.Lanes);

    public LevelPlan Plan => Map.Plan;
    public LevelMap Map { get; }

    /// <summary>Whether anybody looks at it. Without looks it plays just the same.</summary>
    public bool IsDressed { get; internal init; }

    /// <summary>The lots in the order in which their businesses open.</summary>
    public IReadOnlyList<Site> Sites => Map.Sites;

    /// <summary>Where cars appear, out of sight.</summary>
    public Vector3 SpawnPoint { get; }
    public IReadOnlyList<LevelPath> Paths { get; }

    /// <summary>The way of those who only drive by, in each direction.</summary>
    public IReadOnlyList<IReadOnlyList<TravelPathParameter>> Lanes { get; }
    public IReadOnlyList<LevelRoad> Roads => [.. Node.All<LevelRoad>()];

    public IReadOnlyList<GroundStone> Stones => field ??= [.. Sites.SelectMany(GroundStone.Along)];

    /// <summary>The roads of each section.</summary>
    public IReadOnlyList<UnlockableRoadSegment> RoadSegments => field ??= [.. Node.All<UnlockableRoadSegment>()];

    /// <summary>The lot of a business; nothing when the level has none of the kind.</summary>
    public Site? GetSite(StationId business) => Sites.FirstOrDefault(site => site.Plot.Business == business);

    /// <summary>Only on levels of events.</summary>
    public MainBuilding? MainBuilding => Node.All<MainBuilding>().FirstOrDefault();

    /// <summary>A business that the level has.</summary>
    public BuildingComponent BuildingOf(StationId business) => Node.All<BuildingComponent>().First(building => building.Station == business);
}
