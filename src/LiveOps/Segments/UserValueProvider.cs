namespace LiveOps;

/// <summary>Answers what rules ask about the player, from the game and from what the backend told.</summary>
public sealed partial class UserValueProvider(
    BackendValueSource backend, IClientValueSource client, CommonFilterRepository commonFilter,
    BackendTimeRepository time, DeviceInfo device, FeatureStateRepository features) : IUserValueProvider
{
    TriggerType _trigger;
    Dictionary<FilterType, object?>? _found;

    /// <summary>
    /// Until it is disposed, rules know what has just happened, and every value is computed once and stays.
    /// </summary>
    public Pass BeginPass(TriggerType trigger)
    {
        var pass = new Pass(this, _trigger, _found);
        (_trigger, _found) = (trigger, []);
        return pass;
    }

    public object? Find(FilterType type)
    {
        if (FilterDescriptor.Get(type) is not { } descriptor)
            return null;
        if (descriptor.Trigger != TriggerType.None && descriptor.Trigger != _trigger)
            return null;

        // An offer that has just started must keep out those that don't go with its group.
        if (_found is null || type == FilterType.ActiveGroup)
            return Compute(type);
        if (!_found.TryGetValue(type, out var value))
            _found[type] = value = Compute(type);
        return value;
    }

    public readonly struct Pass(UserValueProvider provider, TriggerType trigger, Dictionary<FilterType, object?>? found) : IDisposable
    {
        public void Dispose() => (provider._trigger, provider._found) = (trigger, found);
    }
}
