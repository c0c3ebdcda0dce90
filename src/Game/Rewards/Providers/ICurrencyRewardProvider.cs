namespace Game;

/// <summary>Gives a currency that isn't simply kept with the others, such as that of an event.</summary>
public interface ICurrencyRewardProvider : IRewardProvider
{
    RewardId Currency { get; }
}
