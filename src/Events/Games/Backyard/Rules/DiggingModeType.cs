namespace Events;

/// <summary>What has to be found to finish a bed of the garden. The numbers are saved.</summary>
public enum DiggingModeType
{
    None = 0,

    /// <summary>A chest that lies in the ground.</summary>
    SingleReward = 1,

    /// <summary>All keys to a chest that stands beside the bed.</summary>
    DetailedReward = 2,

    /// <summary>Everything; but the player can leave the bed at any time.</summary>
    Bonus = 3,
}
