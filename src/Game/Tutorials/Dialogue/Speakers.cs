namespace Game;

/// <summary>Who of the cast plays which part.</summary>
public static class Speakers
{
    public static readonly IReadOnlyDictionary<DialoguePlayerType, PersonLook> Looks = new Dictionary<DialoguePlayerType, PersonLook>
    {
        [DialoguePlayerType.Hero] = Cast.June,
        [DialoguePlayerType.BadGuy] = Cast.Crane,
        [DialoguePlayerType.OldMan] = Cast.Rusty,
    }.WithPlugIns();

    /// <summary>The key of the name on the plate.</summary>
    public static string NameOf(DialoguePlayerType speaker) => $"speaker_{speaker}";
}
