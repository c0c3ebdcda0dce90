namespace Game;

/// <summary>One thing that somebody says, and how.</summary>
/// <param name="Text">Its key.</param>
/// <param name="Mood">Null for the face that the speaker usually wears.</param>
public sealed record DialogueLine(
    PlayerDialogueConfig Speaker, string Text, Emotion? Mood = null, PlayerDialogueAnimation Animation = PlayerDialogueAnimation.Explain)
{
    /// <summary>Pops up beside the head, again and again.</summary>
    public Sprite? Emoji { get; init; }

    /// <summary>What the line is about, a map or a folder: it floats beside the speaker.</summary>
    public Sprite? Object { get; init; }

    /// <summary>Whether the speaker's figure in the level acts the line too.</summary>
    public bool ApplyToScene { get; init; } = true;

    /// <summary>Happens in the level when the player has read the line, while the speakers step aside. A skip cancels it.</summary>
    public Func<CancellationToken, Task>? Interlude { get; init; }
}
