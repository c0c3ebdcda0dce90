namespace Game;

/// <summary>Multiplies the income of all stations. The player sees the factor beside his money.</summary>
public interface IIncomeBoost : IIncomeFactor
{
    float Multiplier { get; }

    float IIncomeFactor.GetFactor(StationId station) => Multiplier;
}
