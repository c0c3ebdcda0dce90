namespace Engine;

/// <summary>How a sound is made.</summary>
/// <param name="Loudness">In LUFS: of the whole if it is music, else of its loudest moment.</param>
public sealed record SoundRecipe(string Name, double Loudness, Func<Take> Play)
{
    /// <summary>Semitones from C to the key of a song. None: it has no tones, and is always played as it is.</summary>
    public int? Key { get; init; }

    /// <summary>By how many steps of the scale its pitch varies, for sounds that are heard all day.</summary>
    public int Wanders { get; init; }

    public bool IsMusic { get; init; }

    /// <summary>Whether it starts over when it ends, as the music of a place does.</summary>
    public bool Loops { get; init; }

    public Sound Make()
    {
        using var take = Record();
        return take.Finish(Name);
    }

    internal Take Record() => Play().Level(Loudness);
}
