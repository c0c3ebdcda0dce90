namespace Game;

/// <summary>What the features of the running level say about the looks of their rewards.</summary>
sealed class FeatureLooks : IDisposable
{
    // Tests and the robot run several games in one process, each on its thread.
    [ThreadStatic] static FeatureLooks? _current;

    // Made late: some need the services that show rewards themselves.
    readonly Lazy<IEnumerable<IRewardVisualSource>> _sources;

    public FeatureLooks(Lazy<IEnumerable<IRewardVisualSource>> sources) => (_sources, _current) = (sources, this);

    public static RewardLook? Find(Reward reward) =>
        _current?._sources.Value.Select(source => source.GetLook(reward)).FirstOrDefault(look => look is not null);

    public void Dispose()
    {
        if (_current == this)
            _current = null;
    }
}
