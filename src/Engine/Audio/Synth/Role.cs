namespace Engine;

/// <summary>What a part does in a piece.</summary>
/// <param name="Level">How loud it is, alone, against the whole, in decibels.</param>
/// <param name="Octave">In which it follows the chords.</param>
public readonly record struct Role(double Level, int Octave)
{
    public static readonly Role Melody = new(-2, 4), Chords = new(-6, 3), Bass = new(-6, 2), Pad = new(-11, 3),
        Brush = new(-13, 4), Kick = new(-15, 4), Shaker = new(-20, 4);

    /// <summary>Answers the melody, and stays behind it.</summary>
    public static readonly Role Answer = new(-7, 4);

    /// <summary>A voice far away that draws no attention.</summary>
    public static readonly Role Far = new(-8, 4);

    /// <summary>The place itself: rain, surf, wind. When the music rests, it is heard.</summary>
    public static readonly Role Place = new(-21, 4);

    public Role In(int octave) => this with { Octave = octave };
}
