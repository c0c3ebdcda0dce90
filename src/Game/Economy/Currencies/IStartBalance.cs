namespace Game;

/// <summary>Sets what a new player has of a currency, if it isn't nothing.</summary>
public interface IStartBalance
{
    RewardId RewardId { get; }
    int Amount { get; }
}
