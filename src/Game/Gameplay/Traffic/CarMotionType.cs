namespace Game;

/// <summary>Whether the traffic moves a car.</summary>
public enum CarMotionType { None, Moving, Chill }
