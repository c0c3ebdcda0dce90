namespace Events;

/// <summary>The two hosts can speak.</summary>
sealed class MinersCast : IAddsTo<DialoguePlayerType, PersonLook>
{
    public IReadOnlyDictionary<DialoguePlayerType, PersonLook> Entries { get; } = new Dictionary<DialoguePlayerType, PersonLook>
    {
        [DialoguePlayerType.Harpert] = Miners.Harpert,
        [DialoguePlayerType.MrsVung] = Miners.MrsVung,
    };
}
