using System.Globalization;

namespace Game;

/// <summary>Whole numbers as the player's language writes them.</summary>
static class Numbers
{
    /// <summary>From now on, {0:N0} sets thousands apart as a language does. All else stays as saves and drawings need it.</summary>
    public static void Follow(string language)
    {
        var culture = (CultureInfo)CultureInfo.InvariantCulture.Clone();
        culture.NumberFormat.NumberGroupSeparator = language switch
        {
            // Not a dot, as some of these languages have it, for multipliers have one before their tenths in all languages.
            "de" or "it" or "pt" or "tr" or "id" or "ru" or "uk" or "pl" or "fr" => "\u00A0",
            _ => ",",
        };
        CultureInfo.DefaultThreadCurrentCulture = culture;
    }
}
