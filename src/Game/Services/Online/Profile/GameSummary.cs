namespace Game;

/// <summary>What a player knows one of his games by.</summary>
/// <param name="Played">When it was last kept, in the machine's time.</param>
public sealed record GameSummary(DateTime Played, int Level, double Money, int Gems);
