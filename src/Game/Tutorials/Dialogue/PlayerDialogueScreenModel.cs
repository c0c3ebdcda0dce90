using System.Numerics;

namespace Game;

/// <summary>A talk, from its first line to its last.</summary>
/// <param name="DialogueID">Its name in the log of events. Empty: it isn't logged.</param>
public sealed record PlayerDialogueScreenModel(string DialogueID, params IReadOnlyList<DialogueLine> Lines)
{
    /// <summary>Seconds before the speakers appear.</summary>
    public float AppearDelay { get; init; }

    /// <summary>Moves speakers and bubble out of the way of what they talk about.</summary>
    public Vector2 Offset { get; init; }

    /// <summary>Darkens and blurs the level.</summary>
    public bool ShowVignette { get; init; } = true;

    /// <summary>Less than 1 for a background that takes part in the joke.</summary>
    public float Blur { get; init; } = 1;

    /// <summary>Those who are there from the first line to the last, whoever speaks.</summary>
    public IReadOnlyList<Bystander> Bystanders { get; init; } = [];

    /// <summary>False: taps go through to what lies behind, and the caller ends the talk.</summary>
    public bool IsClickEnabled { get; init; } = true;

    /// <summary>The skip button of a scene, which rests while the speakers come and go.</summary>
    public ISkipButtonHolder? SkipButtonHolder { get; init; }
}

/// <summary>Somebody who listens, and may never say a word.</summary>
public sealed record Bystander(PlayerDialogueConfig Who, Emotion? Mood = null, PlayerDialogueAnimation Pose = PlayerDialogueAnimation.Idle);
