namespace Events;

/// <summary>A call on the desktop for a player who has put the game away.</summary>
/// <param name="Time">After Clem is through, after the player has gone, or before the event ends.</param>
/// <param name="Title">A key, as is the text.</param>
sealed record MinePush(MinePushKind Kind, TimeSpan Time, string Title, string Text);

enum MinePushKind { Ready, NextDig, LastChance }
