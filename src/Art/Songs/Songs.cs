namespace Art;

/// <summary>The music of the game: one song for each place, and a theme for everybody with a story.</summary>
public static partial class Songs
{
    /// <summary>In LUFS, in the file. Behind everything else, music is played at half its volume.</summary>
    const double Loudness = -17;

    /// <summary>A song of about two minutes, which starts over.</summary>
    /// <param name="key">The major key whose scale it uses: effects are played in it, too.</param>
    static SoundRecipe Song(string name, string key, Func<Take> play) => Once(name, key, play) with { Loops = true };

    /// <summary>A piece that is played once.</summary>
    static SoundRecipe Once(string name, string key, Func<Take> play) => new(name, Loudness, () => play().Open())
    {
        IsMusic = true,
        Key = ((int)Math.Round(12 * Math.Log2(Score.Frequency(key + 4) / Score.Frequency("c4"))) + 5) % 12 - 5,
    };

    /// <summary>Plays the same bars again.</summary>
    static string Times(this string bars, int count) => string.Join(' ', Enumerable.Repeat(bars, count));
}
