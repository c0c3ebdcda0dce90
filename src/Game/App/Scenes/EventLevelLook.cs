using Engine;

namespace Game;

/// <summary>What others say of the level of an event.</summary>
/// <param name="Bar">The colours in which the way there is measured.</param>
/// <param name="NameKey">The text that names the event.</param>
public sealed record EventLevelLook(Tones Bar, string NameKey);
