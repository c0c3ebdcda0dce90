namespace Game;

/// <summary>The player's local time. Changing the machine's clock brings no reward twice.</summary>
sealed class LocalTimeClock(FairClock clock) : GameClock
{
    public override DateTime Now => clock.LocalNow;
    public override bool IsTrusted => true;
}
