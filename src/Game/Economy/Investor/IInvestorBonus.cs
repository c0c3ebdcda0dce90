namespace Game;

/// <summary>Makes the investor more generous.</summary>
public interface IInvestorBonus
{
    float Factor { get; }

    /// <summary>For the second one, who gives an event's currency.</summary>
    float TokenFactor => Factor;

    /// <summary>He asks for no ad.</summary>
    bool IsFree => false;

    /// <summary>Seconds until he comes, for a player whom he doesn't keep waiting as long as others.</summary>
    float? AppearDelay => null;
}
