using LiveOps;

namespace Game.Tests;

/// <summary>The remote values of the game, with some that a server has changed.</summary>
sealed class RemoteValues : IFeatureSource, IFeatureAttributes
{
    readonly Dictionary<string, object> _changes;

    RemoteValues((string Key, object Value)[] changes) => _changes = changes.ToDictionary();

    Guid IFeatureAttributes.UserId => default;
    object? IFeatureAttributes.Get(string name) => null;

    async Task<IReadOnlyList<string>> IFeatureSource.LoadAsync() =>
        [.. await new FeatureStorage(new(Assert.Fail)).LoadAsync(), Json.ToText(_changes)];

    /// <summary>The remote values with these changes. A save has to be open.</summary>
    public static MRemoteConfig With(params (string Key, object Value)[] changes)
    {
        var values = new RemoteValues(changes);
        var remote = new MRemoteConfig(new(values, new(new ClientStateStorage()), values, TimeProvider.System, new(TimeProvider.System)));
        remote.OnAwake();
        return remote;
    }
}
