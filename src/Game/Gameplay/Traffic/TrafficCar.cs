using Engine;

namespace Game;

/// <summary>The car of one visitor.</summary>
public sealed class TrafficCar : Component;
