namespace Game;

public enum InvestorState
{
    Away,

    /// <summary>The investor stands by the road and can be tapped.</summary>
    Present,

    /// <summary>His offer is open. He stays until the player has answered.</summary>
    Offering,
}
