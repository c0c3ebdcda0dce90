namespace LiveOps;

/// <summary>The frames around the picture of a player.</summary>
public enum FrameType
{
    None, Standard, Blue, Gems, Military, Space, Mafia, Swamp, Milestone,
}
