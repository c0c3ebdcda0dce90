namespace Events;

/// <summary>A desktop notification for a player who has closed the game.</summary>
/// <param name="Time">When it comes: after the miner is through, after the player has left, or before the event ends.</param>
/// <param name="Title">The text key of the title.</param>
sealed record MinePush(MinePushKind Kind, TimeSpan Time, string Title, string Text);

enum MinePushKind { Ready, NextDig, LastChance }
