namespace Game;

/// <summary>A place for a business beside the road.</summary>
/// <param name="Row">Counts from the south; plots on both sides of the road may share a row.</param>
public sealed record Plot(StationId Business, RoadSide Side, int Row)
{
    /// <summary>For businesses that are named by an id only.</summary>
    public BuildingModel? Model { get; init; }

    /// <summary>With one, the lot before it or after it, as the cars drive, has to stay free for the track.</summary>
    public ActivityKind Activity { get; init; }

    /// <summary>
    /// Metres that a served car is ahead on the track when the next may follow. Otherwise it has to reach the end first, and the business
    /// serves six cars a minute at most.
    /// </summary>
    public float? TrackGap { get; init; }
}
