namespace Game;

/// <summary>Knows who gives what.</summary>
public sealed class RewardProviderService(Lazy<IEnumerable<IRewardProvider>> providers)
{
    // Looked up late: providers may themselves need the service that grants rewards.
    readonly Lazy<Dictionary<RewardType, IRewardProvider>> _byType = new(() =>
        (from provider in providers.Value from type in provider.Types select (type, provider)).ToDictionary(pair => pair.type, pair => pair.provider));

    public IEnumerable<IRewardProvider> AllProviders => providers.Value;

    public IRewardProvider? GetProvider(Reward reward) => _byType.Value.GetValueOrDefault(reward.Type);
}
