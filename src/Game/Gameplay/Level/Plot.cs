namespace Game;

/// <summary>A place for a business beside the road.</summary>
/// <param name="Row">Counts from the south; plots on both sides of the road may share a row.</param>
public sealed record Plot(StationId Business, RoadSide Side, int Row)
{
    /// <summary>Null where the kind of business already says which house it has.</summary>
    public BuildingModel? Model { get; init; }

    /// <summary>The track that served cars take, if any. The neighbouring lot, before or after this one as the cars drive, has to stay free for it.</summary>
    public ActivityKind Activity { get; init; }

    /// <summary>
    /// Metres that a served car is ahead on the track when the next may follow. Null: it has to reach the end first, which limits the
    /// business to six cars a minute.
    /// </summary>
    public float? TrackGap { get; init; }
}
