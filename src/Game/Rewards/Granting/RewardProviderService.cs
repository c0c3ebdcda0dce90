namespace Game;

/// <summary>Finds the provider that gives a reward.</summary>
/// <param name="providers">Made late: some need the service that grants rewards themselves.</param>
public sealed class RewardProviderService(Lazy<IEnumerable<IRewardProvider>> providers)
{
    readonly Lazy<IRewardProvider[]> _all = new(() => [.. providers.Value]);

    public IReadOnlyList<IRewardProvider> AllProviders => _all.Value;

    public IRewardProvider? GetProvider(Reward reward) => Array.Find(_all.Value, provider => provider.Gives(reward));
}
