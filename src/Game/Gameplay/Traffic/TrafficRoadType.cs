namespace Game;

/// <summary>Where the road that a car drives now leads.</summary>
public enum TrafficRoadType
{
    None,

    /// <summary>From the edge of the level to the business.</summary>
    Queue,
    ToStation,

    /// <summary>Off the level.</summary>
    FromStation,
    ToActivity,
}
