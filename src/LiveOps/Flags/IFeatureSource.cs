namespace LiveOps;

/// <summary>Where remote values come from: the documents beside the game, or a backend.</summary>
public interface IFeatureSource
{
    /// <summary>JSON objects from key to value; a later document wins.</summary>
    Task<IReadOnlyList<string>> LoadAsync();

    /// <summary>What came in an earlier run, for a start that waits for nobody.</summary>
    IReadOnlyList<string> GetCached() => [];
}
