namespace Game;

/// <summary>A place for a business beside the road.</summary>
/// <param name="Row">Counts from the south; plots on both sides of the road may share a row.</param>
public sealed record Plot(StationType Business, RoadSide Side, int Row)
{
    /// <summary>Tells businesses of type <see cref="StationType.Dynamic"/> apart.</summary>
    public string DynamicId { get; init; } = "";
}
