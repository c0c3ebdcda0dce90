namespace Events;

/// <summary>Gives the harbor's two hosts their faces in dialogues. They haven't said anything, though.</summary>
sealed class HarborCast : IAddsTo<DialoguePlayerType, PersonLook>
{
    public IReadOnlyDictionary<DialoguePlayerType, PersonLook> Entries { get; } =
        new Dictionary<DialoguePlayerType, PersonLook> { [DialoguePlayerType.Joey] = JoeyAndLeo.Joey, [DialoguePlayerType.Leo] = JoeyAndLeo.Leo };
}
