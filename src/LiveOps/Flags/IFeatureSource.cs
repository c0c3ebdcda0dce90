namespace LiveOps;

/// <summary>Where remote values come from: the documents beside the game, or a backend.</summary>
public interface IFeatureSource
{
    /// <summary>JSON objects from key to value; a later document wins.</summary>
    Task<IReadOnlyList<string>> LoadAsync();
}
