namespace Game;

/// <summary>Where the road that a car drives now leads.</summary>
public enum TrafficRoadType
{
    None,

    /// <summary>The way from the edge of the level to the business.</summary>
    Queue,
    ToStation,

    /// <summary>The way off the level.</summary>
    FromStation,
    ToActivity,
}
