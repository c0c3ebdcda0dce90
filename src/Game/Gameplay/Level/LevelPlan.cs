namespace Game;

/// <summary>
/// What an author says about a level: the land, the course of the road and who does business beside it.
/// <see cref="LevelBuilder"/> makes the same level of it each time.
/// </summary>
/// <param name="Id">Unique among all levels; saves and texts name the level by it.</param>
/// <param name="Plots">In the order in which the businesses open.</param>
public sealed record LevelPlan(string Id, Land Land, IReadOnlyList<Plot> Plots)
{
    /// <summary>The light and air of this place; those of the land unless it has a mood of its own.</summary>
    public Lighting Light { get => field ?? Land.Light; init; }

    /// <summary>Light, fog and sky for a camera that tilts towards the horizon as it comes closer.</summary>
    public Lighting TiltedLight { get => field ?? Light; init; }

    public Lighting GetLight(bool isTilting) => isTilting ? TiltedLight : Light;

    /// <summary>
    /// Points that the middle of the road runs through, smoothly, from north to south; beyond them it goes straight on.
    /// Gentle bends only: the plots beside them still look to the south. Without points the road is straight.
    /// </summary>
    public IReadOnlyList<RoadPoint> Course { get; init; } = [];

    /// <summary>Where the road begins. Without a gate it bends aside behind the last lots, into a tunnel.</summary>
    public RoadGate? Gate { get; init; }

    /// <summary>An island between the lanes. The lots beside it stand back.</summary>
    public Island? Island { get; init; }

    /// <summary>Road sections that players buy. The ways to their plots are dirt until then; with no sections, they are paved from the start.</summary>
    public int Sections { get; init; } = 1;

    /// <summary>Makes the ground. Null for a level in space, which has neither fog, wind nor birds.</summary>
    public Func<LevelMap, Node>? Ground { get; init; } = GroundView.Make;

    /// <summary>Makes the road, and all that runs along it. Null where cars need no more than the ground, and no driveways either.</summary>
    public Func<LevelMap, Node>? Road { get; init; } = RoadView.Make;

    /// <summary>What stands beside the road on its western side, from the south on.</summary>
    public IReadOnlyList<Prop> Signs { get; init; } = [RoadSigns.Route, RoadSigns.SpeedLimit, RoadSigns.Cows];

    /// <summary>How the lots come before the player's eyes, if they haven't always been there.</summary>
    public Debut? LotsArrive { get; init; }

    /// <summary>A house that no business owns.</summary>
    public Sight? MainBuilding { get; init; }

    /// <summary>Landmarks, signs and whatever else makes this place one to remember.</summary>
    public IReadOnlyList<Sight> Sights { get; init; } = [];

    internal IEnumerable<Sight> AllSights =>
        Sights.Concat(Attractions.Select(attraction => attraction.Before)).Concat(new[] { Gate?.Landmark, MainBuilding }.OfType<Sight>());

    /// <summary>The landmark of the place, for its picture on maps.</summary>
    public Prop? Emblem { get => field ?? Attractions.FirstOrDefault()?.After.Still; init; }

    /// <summary>What the player can buy besides businesses. Saves and prices know them by their places in this list.</summary>
    public IReadOnlyList<Attraction> Attractions { get; init; } = [];

    /// <summary>What grows and lies around, and what closes off the horizon.</summary>
    public Wilds Wilds { get; init; } = new();

    /// <summary>The side on which the land ends at the sea, if it does.</summary>
    public RoadSide? Coast { get; init; }

    /// <summary>Where the beach ends, in metres from the road's middle. Without points it keeps its distance.</summary>
    public IReadOnlyList<RoadPoint> Shore { get; init; } = [];

    /// <summary>A gorge that the road crosses on a bridge.</summary>
    public Gorge? Gorge { get; init; }

    /// <summary>Makes what the air is full of, such as rain or embers, around the middle of the lots.</summary>
    public Func<Node[]> Weather { get; init; } = () => [];

    /// <summary>Where the investor waits, in metres from the road's middle, if something hides his place beside the first house.</summary>
    public RoadPoint? Investor { get; init; }

    /// <summary>The music; that of the land unless this place has a song of its own.</summary>
    public SoundRecipe Song { get => field ?? Land.Song; init; }

    /// <summary>What lights the road.</summary>
    public Prop Lamp { get; init; } = Street.Lamp;

    /// <summary>Who comes to visit.</summary>
    public CarsConfig Visitors { get; init; } = CarsConfig.Highway;
    public IReadOnlyList<VisitorKind> Drivers { get; init; } = VisitorKind.Everybody;

    /// <summary>Who works in a business that has a certain colour.</summary>
    public Func<Color, IReadOnlyList<PersonLook>> Workers { get; init; } = Crowd.Workers;

    /// <summary>What visitors pay with.</summary>
    public LocalMoney Money { get; init; } = LocalMoney.Dollars;

    /// <summary>Whether cars also drive by without visiting, and which.</summary>
    public bool HasPassingTraffic { get; init; } = true;
    public CarsConfig Passing { get; init; } = CarsConfig.Passing;

    /// <summary>Builds the cars that drive here, where no frame has to wait for it.</summary>
    public void PrepareCars()
    {
        foreach (var car in Visitors.Pairs.Concat(Passing.Pairs))
            car.Kind.Prepare();
    }
}
