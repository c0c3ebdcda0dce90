namespace Balance;

/// <summary>What an author decides about the numbers of a level. Everything else follows.</summary>
/// <param name="Cap">The highest level of its stations.</param>
/// <param name="Days">How long it takes a player who looks in four times a day.</param>
sealed record LevelTarget(int Cap, double Days);
