using System.Text.RegularExpressions;

namespace LiveOps;

/// <summary>Tells whether a nick may be used.</summary>
public static class UserUtility
{
    /// <summary>The rule comes with the balance, so a bad one must not hold up the game.</summary>
    static readonly TimeSpan MatchTimeout = TimeSpan.FromMilliseconds(100);

    public static ResponseError CheckNick(CommonBalance balance, string? nick, out string? errorDetail)
    {
        errorDetail = null;
        if (balance.NickLength is not { } length || balance.NickRegex is not { } pattern)
            return ResponseError.NotAvailable;
        if (string.IsNullOrEmpty(nick) || !length.Contains(nick.Length))
        {
            errorDetail = length.ToString();
            return string.IsNullOrEmpty(nick) ? ResponseError.MustBeNotEmpty : ResponseError.InvalidLength;
        }

        // An expression that ends in $ lets a last line break through.
        var fits = !nick.Any(char.IsControl) && Regex.IsMatch(nick, pattern, RegexOptions.CultureInvariant, MatchTimeout);
        return fits ? ResponseError.None : ResponseError.InvalidCharacters;
    }

    public static string GenerateNick(Random random) => $"P{random.Next(1000000, int.MaxValue)}";
}
