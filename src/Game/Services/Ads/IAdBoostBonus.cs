namespace Game;

/// <summary>Improves the boost of the income that the player gets for a commercial.</summary>
public interface IAdBoostBonus
{
    /// <summary>Factor on the raised income.</summary>
    float Income { get; }

    /// <summary>Factor on the time.</summary>
    float Duration { get; }
}
