namespace Events;

/// <summary>Makes Scarlett a speaker in dialogues, on their right side.</summary>
sealed class ScarlettVoice : IAddsTo<DialoguePlayerType, PersonLook>
{
    public static readonly PlayerDialogueConfig Right = new(DialogueAlign.Right, DialoguePlayerType.Scarlett);

    public IReadOnlyDictionary<DialoguePlayerType, PersonLook> Entries { get; } = new Dictionary<DialoguePlayerType, PersonLook> { [DialoguePlayerType.Scarlett] = Scarlett.Look };
}
