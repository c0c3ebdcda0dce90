namespace Engine;

/// <summary>Whether a line may end before a piece.</summary>
enum TextBreak : byte
{
    Never,

    /// <summary>Tears a word apart, so only where the word alone is too long for a line.</summary>
    Emergency,

    Allowed,
    Always,
}
