namespace Game;

/// <summary>
/// The forms of a text that counts something. The key alone stands for the usual form. Other forms have an ending, such as "miles_one" and
/// "miles_few" beside "miles".
/// </summary>
static class Plurals
{
    public const string One = "_one", Few = "_few";

    /// <summary>The endings for which every counting text of the language needs a form.</summary>
    public static IReadOnlyList<string> Needed(string language) => language switch
    {
        "zh-CN" or "ja" or "ko" or "id" or "ms" => [],
        "ru" or "uk" or "pl" => [One, Few],
        _ => [One],
    };

    /// <summary>The ending of the form for a number. It is empty for the usual form.</summary>
    public static string FormFor(string language, double amount) => language switch
    {
        "ru" or "uk" => amount % 100 is > 10 and < 20 ? "" : (amount % 10) switch { 1 => One, 2 or 3 or 4 => Few, _ => "" },
        "pl" => amount == 1 ? One : amount % 100 is not (> 10 and < 20) && amount % 10 is 2 or 3 or 4 ? Few : "",
        "fr" or "pt" or "hi" => amount is 0 or 1 ? One : "",
        _ => amount == 1 ? One : "",
    };
}
