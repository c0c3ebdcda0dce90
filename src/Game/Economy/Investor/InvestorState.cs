namespace Game;

public enum InvestorState
{
    Away,

    /// <summary>He stands by the road and can be tapped.</summary>
    Present,

    /// <summary>He stays as long as his offer is open.</summary>
    Offering,
}
