namespace Game;

/// <summary>Gives a currency that doesn't begin at nothing its first balance.</summary>
public interface IStartBalance
{
    RewardId RewardId { get; }
    int Amount { get; }
}
