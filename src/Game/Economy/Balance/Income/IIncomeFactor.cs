namespace Game;

/// <summary>Makes stations earn more: a booster, a manager, a card.</summary>
public interface IIncomeFactor
{
    float GetFactor(StationId station);
}
