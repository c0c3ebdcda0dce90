namespace Game;

/// <summary>One car being served.</summary>
/// <param name="Duration">Seconds, as they pass on the screen.</param>
public sealed record Service(TrafficCar Car, CharacterInfo Worker, float Duration);
