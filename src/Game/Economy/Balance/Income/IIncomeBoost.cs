namespace Game;

/// <summary>Makes all stations earn more alike, as the player reads beside his money.</summary>
public interface IIncomeBoost : IIncomeFactor
{
    float Multiplier { get; }

    float IIncomeFactor.GetFactor(StationId station) => Multiplier;
}
