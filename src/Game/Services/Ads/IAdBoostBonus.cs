namespace Game;

/// <summary>Makes more of the income that a commercial raises for a while. Whoever sells that asks all who implement it.</summary>
public interface IAdBoostBonus
{
    /// <summary>Factor on the raised income.</summary>
    float Income { get; }

    /// <summary>Factor on the time.</summary>
    float Duration { get; }
}
