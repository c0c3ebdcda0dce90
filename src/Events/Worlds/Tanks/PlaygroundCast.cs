namespace Events;

sealed class PlaygroundCast : IAddsTo<DialoguePlayerType, PersonLook>
{
    public IReadOnlyDictionary<DialoguePlayerType, PersonLook> Entries { get; } =
        new Dictionary<DialoguePlayerType, PersonLook> { [DialoguePlayerType.Dolly] = PlaygroundHosts.Dolly, [DialoguePlayerType.Romano] = PlaygroundHosts.Romano };
}
