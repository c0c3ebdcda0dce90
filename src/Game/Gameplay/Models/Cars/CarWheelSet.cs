namespace Game;

/// <summary>The wheels of a kind of car, and where they belong.</summary>
/// <param name="Wheel">One of the right side.</param>
/// <param name="Axles">How far ahead of the middle, the foremost first.</param>
public sealed record CarWheelSet(Prop Wheel, float Radius, float HalfTrack, IReadOnlyList<float> Axles);
