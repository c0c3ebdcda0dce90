namespace LiveOps;

/// <summary>How much a player has paid at once.</summary>
public enum SpendSegment : byte
{
    Sleeping,
    Minnow = 10,
    Dolphin = 20,
    GrandDolphin = 30,
    Whale = 40,
    GrandWhale = 50,
}
