namespace Game;

/// <summary>
/// Rewards that were promised to the player and aren't his yet. Whoever is about to show rewards puts them here first; what
/// is left when the game starts again is given then.
/// </summary>
public sealed class RewardCache
{
    readonly ListWrapper<Reward> _promised = PrefsManager.GetRecord<ListWrapper<Reward>>(PrefKeys.RewardsCache);

    public void Add(Reward reward)
    {
        _promised.List.Add(reward);
        Save();
    }

    /// <summary>Takes one of several equal rewards.</summary>
    public void Remove(Reward reward)
    {
        if (_promised.List.Remove(reward))
            Save();
    }

    /// <summary>Gives all that is left. Each leaves the list in the same moment in which it becomes the player's.</summary>
    internal void Replay(Action<Reward> apply)
    {
        foreach (var reward in _promised.List.ToArray())
            PrefsManager.Together(() =>
            {
                Remove(reward);
                apply(reward);
            });
    }

    void Save() => PrefsManager.SetRecord(PrefKeys.RewardsCache, _promised);
}
