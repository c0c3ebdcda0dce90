namespace Engine;

/// <summary>The chords of a piece, one for each bar: <c>new Chords("Em G D Am7")</c>. Accompaniments follow from them.</summary>
public sealed class Chords(string names)
{
    static readonly string[] Tones = ["c", "c#", "d", "d#", "e", "f", "f#", "g", "g#", "a", "a#", "b"];

    readonly string[] _names = names.Split([' ', '|', '\n'], StringSplitOptions.RemoveEmptyEntries);

    /// <summary>Plays the same figure over each chord.</summary>
    /// <param name="figure">
    /// A bar of steps. 1 is the chord's root, 2 the tone above it and so on, through the octaves; whatever is no number stays as it is.
    /// </param>
    /// <param name="octave">Of the root.</param>
    public string Play(string figure, int octave) => string.Join(" | ", _names.Select(name => Play(name, figure, octave)));

    static string Play(string chord, string figure, int octave)
    {
        var isAltered = chord.Length > 1 && chord[1] is '#' or 'b';
        var root = Array.IndexOf(Tones, chord[..1].ToLowerInvariant()) + (!isAltered ? 0 : chord[1] == '#' ? 1 : -1);
        int[] steps = chord[(isAltered ? 2 : 1)..] switch
        {
            "" => [0, 4, 7],
            "m" => [0, 3, 7],
            "7" => [0, 4, 7, 10],
            "m7" => [0, 3, 7, 10],
            "maj7" => [0, 4, 7, 11],
            "6" => [0, 4, 7, 9],
            "m6" => [0, 3, 7, 9],
            "dim" => [0, 3, 6],
            _ => throw new FormatException($"'{chord}' is no chord"),
        };
        return string.Join(' ', figure.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(Step));

        string Step(string step) => string.Join('+', step.Split('+').Select(tone =>
        {
            var number = tone.TrimEnd('!', '?');
            if (!int.TryParse(number, out var place))
                return tone;
            var (octaves, index) = Math.DivRem(place - 1, steps.Length);
            var pitch = root + steps[index] + 12 * (octave + octaves);
            return Tones[pitch % 12] + pitch / 12 + tone[number.Length..];
        }));
    }
}
