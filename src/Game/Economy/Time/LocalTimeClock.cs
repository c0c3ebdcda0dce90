namespace Game;

/// <summary>The time of the player's machine, which brings nothing twice.</summary>
sealed class LocalTimeClock(FairClock clock) : GameClock
{
    public override DateTime Now => clock.LocalNow;
    public override bool IsTrusted => true;
}
