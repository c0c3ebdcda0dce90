namespace Game;

/// <summary>How fast a car is after a frame, and how far it gets in it.</summary>
public readonly record struct MotionData(float Speed, float DeltaDistance);
