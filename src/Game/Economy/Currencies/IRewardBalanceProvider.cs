namespace Game;

/// <summary>Anything that a reward can be added to.</summary>
public interface IRewardBalanceProvider<T>
{
    T CurrentAmount { get; }
    void Add(T amount);
}
