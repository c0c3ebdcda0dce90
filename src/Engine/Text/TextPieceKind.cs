namespace Engine;

enum TextPieceKind : byte
{
    Word,
    Blank,

    /// <summary>One character of Chinese or Japanese: lines may end at most of them.</summary>
    Ideograph,

    /// <summary>A soft hyphen, seen only where a line ends with it.</summary>
    Hyphen,

    NewLine,
}
