namespace Engine;

/// <summary>The time that a tween follows: the game's, or that of the frames, whatever the game's speed.</summary>
public enum TweenClock { Scaled, Unscaled }

/// <summary>What comes after a round: the same again, the way back, or the same change from where the last one ended.</summary>
public enum Loop { Restart, BackAndForth, Incremental }

enum TweenState { Active, Completed, Killed, Cancelled }
