namespace Events;

/// <summary>A line with which one of the hosts opens his world.</summary>
/// <param name="Sight">What the camera looks at meanwhile: the name of somebody or something there. None: the first business.</param>
public sealed record OpeningLine(DialoguePlayerType Speaker, Emotion Mood, string? Sight = null)
{
    /// <summary>Metres from there to the camera.</summary>
    public float Distance { get; init; } = 20;
}
