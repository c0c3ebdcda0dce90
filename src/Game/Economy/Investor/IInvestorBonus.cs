namespace Game;

/// <summary>Makes the investor more generous.</summary>
public interface IInvestorBonus
{
    float Factor { get; }

    /// <summary>He asks for no ad.</summary>
    bool IsFree => false;
}
