namespace Engine;

/// <summary>A chord by its name: <c>Em</c>, <c>Bb7</c>, <c>F#dim</c>.</summary>
readonly struct Chord
{
    static readonly string[] Names = ["c", "c#", "d", "d#", "e", "f", "f#", "g", "g#", "a", "a#", "b"];

    readonly int _root;
    readonly int[] _steps;

    public Chord(string name)
    {
        var isAltered = name.Length > 1 && name[1] is '#' or 'b';
        _root = Array.IndexOf(Names, name[..1].ToLowerInvariant()) + (!isAltered ? 0 : name[1] == '#' ? 1 : -1);
        _steps = name[(isAltered ? 2 : 1)..] switch
        {
            "" => [0, 4, 7],
            "m" => [0, 3, 7],
            "7" => [0, 4, 7, 10],
            "m7" => [0, 3, 7, 10],
            "maj7" => [0, 4, 7, 11],
            "6" => [0, 4, 7, 9],
            "m6" => [0, 3, 7, 9],
            "dim" => [0, 3, 6],
            _ => throw new FormatException($"'{name}' is no chord"),
        };
    }

    /// <param name="number">1 is the root, 2 the tone above it and so on, through the octaves.</param>
    /// <param name="octave">Of the root.</param>
    public string Tone(int number, int octave)
    {
        var (octaves, index) = Math.DivRem(number - 1, _steps.Length);
        var pitch = _root + _steps[index] + 12 * (octave + octaves);
        return Names[pitch % 12] + pitch / 12;
    }
}
