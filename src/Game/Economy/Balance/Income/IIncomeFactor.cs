namespace Game;

/// <summary>Makes stations earn more: a booster, a manager, a card.</summary>
public interface IIncomeFactor
{
    float GetFactor(StationId station);

    /// <summary>The factor comes from managers. Estimates of the income may count it less, or not at all.</summary>
    bool IsOfManagers => false;
}
