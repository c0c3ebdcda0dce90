namespace Engine;

/// <summary>Capital letters as the language shown writes them. Scripts that have none stay as they are.</summary>
public static class Capitals
{
    const string GreekAccented = "άέήίόύώ", GreekPlain = "ΑΕΗΙΟΥΩ";

    /// <summary>Whether a word is a name from a language that has only one i. In Turkish, which has two, it keeps that one.</summary>
    public static Func<ReadOnlySpan<char>, bool> IsForeign { get; set; } = _ => false;

    public static string InCapitals(this string text) => string.Create(text.Length, text, (capitals, letters) =>
    {
        var isForeign = false;
        for (var i = 0; i < letters.Length; i++)
        {
            if (i == 0 || !char.IsLetter(letters[i - 1]))
                isForeign = IsForeign(WordAt(letters, i));
            capitals[i] = isForeign ? char.ToUpperInvariant(letters[i]) : Of(letters[i]);
        }
    });

    /// <summary>Of a name in capitals, only the first letter of each word keeps its own.</summary>
    public static string FromCapitals(this string name) => string.Create(name.Length, name, (text, letters) =>
    {
        for (var i = 0; i < letters.Length; i++)
            text[i] = i == 0 || !char.IsLetter(letters[i - 1]) ? letters[i] : Small(letters[i]);
    });

    static ReadOnlySpan<char> WordAt(string text, int start)
    {
        var end = start;
        while (end < text.Length && char.IsLetter(text[end]))
            end++;
        return text.AsSpan(start, end - start);
    }

    static char Small(char letter) => letter switch
    {
        'I' when Font.Language == "tr" => 'ı',
        'İ' => 'i',
        'ẞ' => 'ß',
        _ => char.ToLowerInvariant(letter),
    };

    internal static char Of(char letter) => letter switch
    {
        'i' when Font.Language == "tr" => 'İ',
        'ı' => 'I',
        'ß' => 'ẞ',
        _ when GreekAccented.IndexOf(letter) is >= 0 and var accented => GreekPlain[accented],
        _ => char.ToUpperInvariant(letter),
    };
}
