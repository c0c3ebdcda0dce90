namespace Events;

/// <summary>What ends a bed of the garden. The numbers are stored.</summary>
public enum DiggingModeType
{
    None = 0,

    /// <summary>A chest lies in the ground itself. Whoever has it is done.</summary>
    SingleReward = 1,

    /// <summary>A chest stands beside the bed, and its keys lie in the ground.</summary>
    DetailedReward = 2,

    /// <summary>Nothing is asked for: the player digs until he has everything, or enough.</summary>
    Bonus = 3,
}
