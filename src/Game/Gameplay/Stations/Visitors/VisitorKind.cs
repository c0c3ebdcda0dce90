namespace Game;

/// <summary>Somebody who may step out of a car.</summary>
public sealed record VisitorKind(PersonLook Look)
{
    public static readonly IReadOnlyList<VisitorKind> Everybody = [.. Crowd.Drivers.Select(look => new VisitorKind(look))];

    /// <summary>Businesses that this person never visits.</summary>
    public IReadOnlyList<StationType> StationTypesBlackList { get; init; } = [];

    /// <summary>The person who comes back to the car, if the service changes the driver's looks.</summary>
    public VisitorKind? Afterwards { get; init; }
}
