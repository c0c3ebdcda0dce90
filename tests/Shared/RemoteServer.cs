using LiveOps;

namespace Game.Tests;

/// <summary>A server that a whole game asks for its remote values.</summary>
sealed class RemoteServer : IGameModule, IFeatureSource
{
    public Dictionary<string, object> Values { get; } = [];

    public void Root(ScopeBuilder services) => services.Instance<IFeatureSource>(this);

    public Task<IReadOnlyList<string>> LoadAsync() => Task.FromResult<IReadOnlyList<string>>([Json.ToText(Values)]);
}
