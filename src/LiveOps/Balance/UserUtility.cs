using System.Text.RegularExpressions;

namespace LiveOps;

/// <summary>Tells whether a nick may be used.</summary>
public static class UserUtility
{
    /// <summary>The rule comes with the balance, so a bad one must not hold up the game.</summary>
    static readonly TimeSpan MatchTimeout = TimeSpan.FromSeconds(1);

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
        return !nick.Any(char.IsControl) && Fits(nick, pattern) ? ResponseError.None : ResponseError.InvalidCharacters;
    }

    static bool Fits(string nick, string pattern)
    {
        try
        {
            return Regex.IsMatch(nick, pattern, RegexOptions.CultureInvariant, MatchTimeout);
        }
        catch (RegexMatchTimeoutException)
        {
            return false;
        }
    }

    public static string GenerateNick(Random random) => $"P{random.Next(1000000, int.MaxValue)}";
}
