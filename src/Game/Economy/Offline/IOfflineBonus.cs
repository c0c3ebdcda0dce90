namespace Game;

/// <summary>Makes absences worth more.</summary>
public interface IOfflineBonus
{
    /// <summary>Factor on the longest time that is paid.</summary>
    float Duration { get; }

    /// <summary>Factor on the money.</summary>
    float Income { get; }
}
