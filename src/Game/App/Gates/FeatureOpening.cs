namespace Game;

/// <summary>From when a feature is there, as its remote value says it.</summary>
/// <param name="Level">Counted from 0. Before it, nothing is seen of the feature; after it, the feature is simply there.</param>
/// <param name="BusinessLevel">The level that a business there must have reached. 0: reaching the player's level is enough.</param>
/// <param name="Business">The business, counted from 0 in the order in which they are built,</param>
/// <param name="Type">or its kind.</param>
/// <param name="SeenFrom">The level of that business from which the feature is seen behind its padlock.</param>
public sealed record FeatureOpening(int Level = 0, int BusinessLevel = 0, int Business = 0, StationType? Type = null, int SeenFrom = 0);
