namespace LiveOps;

/// <summary>How rare a thing is.</summary>
public enum Tier
{
    None,
    Common = 10,
    Rare = 20,
    Epic = 30,
    Legendary = 40,
    Mythic = 50,
    Unique = 60,
    Ultimate = 70,
}
