using Engine;

namespace LiveOps;

/// <summary>The remote values that came with the game, a document for each feature.</summary>
public sealed class FeatureStorage(AssetLibrary assets) : IFeatureSource
{
    public Task<IReadOnlyList<string>> LoadAsync() => Task.FromResult(assets.LoadAll<string>("remote"));
}
