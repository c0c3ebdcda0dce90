namespace Game;

/// <summary>From when a feature is there, as its remote value says it.</summary>
/// <param name="Level">Counted from 0. Before it, nothing is seen of the feature; after it, the feature is simply there.</param>
/// <param name="BusinessLevel">How far a business of that level must have come. None: reaching the level is enough.</param>
/// <param name="Business">Which one, in the order in which they are built, counted from 0,</param>
/// <param name="Type">or by what it is.</param>
public sealed record FeatureOpening(int Level = 0, int BusinessLevel = 0, int Business = 0, StationType? Type = null);
