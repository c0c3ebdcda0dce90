namespace Game;

/// <summary>What the player is shown of a saved game, so that he recognises it.</summary>
/// <param name="Played">When it was last kept, in the machine's time.</param>
public sealed record GameSummary(DateTime Played, int Level, double Money, int Gems);
