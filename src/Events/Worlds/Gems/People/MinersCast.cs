namespace Events;

/// <summary>Gives the quarry's two hosts their faces in dialogues.</summary>
sealed class MinersCast : IAddsTo<DialoguePlayerType, PersonLook>
{
    public IReadOnlyDictionary<DialoguePlayerType, PersonLook> Entries { get; } = new Dictionary<DialoguePlayerType, PersonLook>
    {
        [DialoguePlayerType.Harpert] = Miners.Harpert,
        [DialoguePlayerType.MrsVung] = Miners.MrsVung,
    };
}
