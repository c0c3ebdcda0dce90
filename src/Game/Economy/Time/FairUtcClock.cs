namespace Game;

/// <summary>The universal time of the <see cref="FairClock"/>.</summary>
sealed class FairUtcClock(FairClock clock) : GameClock
{
    public override DateTime Now => clock.Now;
    public override bool IsTrusted => true;
}
