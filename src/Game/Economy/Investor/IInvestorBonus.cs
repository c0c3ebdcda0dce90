namespace Game;

/// <summary>Makes the investor more generous.</summary>
public interface IInvestorBonus
{
    float Factor { get; }

    /// <summary>The factor for the second investor of an event's level, who gives the event's currency.</summary>
    float TokenFactor => Factor;

    /// <summary>Whether the investors ask for no ad.</summary>
    bool IsFree => false;

    /// <summary>Seconds until the investor comes. Null leaves the usual time.</summary>
    float? AppearDelay => null;
}
