namespace LiveOps;

/// <summary>How long a player stayed away.</summary>
public enum ActivitySegment : byte
{
    Active,
    Inactive = 10,
    Churned = 20,
}
