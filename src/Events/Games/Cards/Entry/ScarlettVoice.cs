namespace Events;

/// <summary>She talks as she deals: to whoever looks her in the eye.</summary>
sealed class ScarlettVoice : IAddsTo<DialoguePlayerType, PersonLook>
{
    public static readonly PlayerDialogueConfig Right = new(DialogueAlign.Right, DialoguePlayerType.Scarlett);

    public IReadOnlyDictionary<DialoguePlayerType, PersonLook> Entries { get; } = new Dictionary<DialoguePlayerType, PersonLook> { [DialoguePlayerType.Scarlett] = Scarlett.Look };
}
