namespace Events;

/// <summary>The two hosts can speak. They haven't said anything, though.</summary>
sealed class HarborCast : IAddsTo<DialoguePlayerType, PersonLook>
{
    public IReadOnlyDictionary<DialoguePlayerType, PersonLook> Entries { get; } =
        new Dictionary<DialoguePlayerType, PersonLook> { [DialoguePlayerType.Joey] = JoeyAndLeo.Joey, [DialoguePlayerType.Leo] = JoeyAndLeo.Leo };
}
