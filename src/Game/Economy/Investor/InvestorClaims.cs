namespace Game;

/// <summary>How often the investor has paid since the game was opened, on whichever level.</summary>
public sealed class InvestorClaims
{
    public int Count { get; set; }
}
