namespace Game;

/// <summary>What the features of the running level say about the looks of their rewards.</summary>
sealed class FeatureLooks : IDisposable
{
    // Tests and the robot run several games in one process, each on its thread.
    [ThreadStatic] static FeatureLooks? _current;

    // Made late: some need the services that show rewards themselves.
    readonly Lazy<IEnumerable<IRewardVisualSource>> _sources;
    readonly Lazy<RewardService> _rewards;

    public FeatureLooks(Lazy<IEnumerable<IRewardVisualSource>> sources, Lazy<RewardService> rewards) => (_sources, _rewards, _current) = (sources, rewards, this);

    public static RewardLook? Find(Reward reward) =>
        _current?._sources.Value.Select(source => source.GetLook(reward)).FirstOrDefault(look => look is not null);

    /// <summary>What the player gets when this is given.</summary>
    public static Reward Exchange(Reward reward) => _current?._rewards.Value.Replace(reward) ?? reward;

    /// <summary>The look of what the player gets in place of the reward. Null where he gets the reward itself.</summary>
    public static RewardLook? FindExchanged(Reward reward) =>
        Exchange(reward) is var given && given.ID != reward.ID
            ? RewardLooks.Of(given.ID, given.Type) with { Worth = reward.GetAmount().GetValue() is > 0 and var amount ? given.GetAmount().GetValue() / amount : 1 } : null;

    public void Dispose()
    {
        if (_current == this)
            _current = null;
    }
}
