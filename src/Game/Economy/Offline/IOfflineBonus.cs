namespace Game;

/// <summary>Raises the income for an absence.</summary>
public interface IOfflineBonus
{
    /// <summary>The factor on the longest time that is paid.</summary>
    float Duration { get; }

    /// <summary>The factor on the money.</summary>
    float Income { get; }
}
