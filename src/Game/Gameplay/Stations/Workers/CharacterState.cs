namespace Game;

/// <summary>What somebody on the level is busy with.</summary>
public enum CharacterState { Idle, Walking, Sleeping, Processing, SleepWalking }
