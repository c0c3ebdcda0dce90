namespace Engine;

/// <summary>Capital letters as the language shown writes them. Scripts that have none stay as they are.</summary>
public static class Capitals
{
    const string GreekAccented = "άέήίόύώ", GreekPlain = "ΑΕΗΙΟΥΩ";

    public static string InCapitals(this string text) => string.Create(text.Length, text, (capitals, letters) =>
    {
        for (var i = 0; i < letters.Length; i++)
            capitals[i] = Of(letters[i]);
    });

    internal static char Of(char letter) => letter switch
    {
        'i' when Font.Language == "tr" => 'İ',
        'ı' => 'I',
        'ß' => 'ẞ',
        _ when GreekAccented.IndexOf(letter) is >= 0 and var accented => GreekPlain[accented],
        _ => char.ToUpperInvariant(letter),
    };
}
