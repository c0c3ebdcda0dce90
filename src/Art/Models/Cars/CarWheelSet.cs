namespace Art;

/// <summary>The wheels of a kind of car, the foremost first.</summary>
public sealed record CarWheelSet(IReadOnlyList<CarAxle> Axles);

/// <summary>Two wheels, and where they belong.</summary>
/// <param name="Ahead">Metres ahead of the middle of the car.</param>
/// <param name="Wheel">The right wheel. Turned round, it is the left one.</param>
public sealed record CarAxle(float Ahead, float HalfTrack, float Radius, Prop Wheel);
