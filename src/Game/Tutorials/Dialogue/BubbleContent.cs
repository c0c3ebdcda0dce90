namespace Game;

/// <summary>What a bubble in the level shows: words, a picture, or both.</summary>
/// <param name="Text">A key, or a text as it stands.</param>
public sealed record BubbleContent(string Text = "", Sprite? Icon = null)
{
    public DialogueBubbleType Type { get; init; } = DialogueBubbleType.Tutorial;

    /// <summary>A bubble of lower priority doesn't interrupt the speaker.</summary>
    public int Priority { get; init; }

    /// <summary>Makes the bubble a button, which bounces to say so.</summary>
    public Action? OnTap { get; init; }
}

/// <summary>Small talk is silent while a tutorial speaks.</summary>
public enum DialogueBubbleType { RandomDialogue, Tutorial }
