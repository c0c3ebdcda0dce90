using Engine;

namespace Game;

/// <summary>The time of the player's machine.</summary>
sealed class LocalTimeClock(Clock clock) : GameClock
{
    public override DateTime Now => clock.Now;
    public override bool IsTrusted => true;
}
