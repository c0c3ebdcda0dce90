namespace Game;

/// <summary>
/// The forms of a text that counts something. Its plain key serves all numbers without a form of their own; the others stand
/// behind it, such as "miles", "miles_one" and "miles_few".
/// </summary>
static class Plurals
{
    public const string One = "_one", Few = "_few";

    /// <summary>The forms that a language can't do without, beside the plain one.</summary>
    public static IReadOnlyList<string> Needed(string language) => language switch
    {
        "zh-CN" or "ja" or "ko" or "id" or "ms" => [],
        "ru" or "uk" or "pl" => [One, Few],
        _ => [One],
    };

    /// <summary>The form for a whole number, empty for the plain one.</summary>
    public static string FormFor(string language, double amount) => language switch
    {
        "ru" or "uk" => amount % 100 is > 10 and < 20 ? "" : (amount % 10) switch { 1 => One, 2 or 3 or 4 => Few, _ => "" },
        "pl" => amount == 1 ? One : amount % 100 is not (> 10 and < 20) && amount % 10 is 2 or 3 or 4 ? Few : "",
        "fr" or "pt" or "hi" => amount is 0 or 1 ? One : "",
        _ => amount == 1 ? One : "",
    };
}
