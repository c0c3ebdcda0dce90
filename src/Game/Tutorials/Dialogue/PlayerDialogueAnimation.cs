namespace Game;

/// <summary>What a speaker does with a line. Each is called like the trigger that starts it.</summary>
public enum PlayerDialogueAnimation
{
    /// <summary>Nothing special: the hands just talk along.</summary>
    Explain = -1,
    UsePhone, Waving, FistShake, HandsUp, SurprisingIdle, PointigUp, Stress, Idle, Thinking, HandWavingShort, Surprising1, CoolPose, BlowKiss,
    Inspect, Underline, TakeNotes, Wring, EatPie, ShotGunOut,
}
