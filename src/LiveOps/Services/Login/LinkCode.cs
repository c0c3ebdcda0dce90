using System.Security.Cryptography;

namespace LiveOps;

/// <summary>Codes that nobody can guess while they last, and everybody can copy from a screen: "7KD2M-XW0QF-9TB4H".</summary>
public static class LinkCode
{
    public static readonly TimeSpan Lifetime = TimeSpan.FromMinutes(15);

    /// <summary>Without the letters that look like others.</summary>
    const string Alphabet = "0123456789ABCDEFGHJKMNPQRSTVWXYZ";

    const int Length = 15, LastingLength = 20;
    const int GroupLength = 5;

    public static string Create() => RandomNumberGenerator.GetString(Alphabet, Length);

    /// <summary>Longer, for there are years to guess it in.</summary>
    public static string CreateLasting() => RandomNumberGenerator.GetString(Alphabet, LastingLength);

    public static string Format(string code) => string.Join('-', code.Chunk(GroupLength).Select(group => new string(group)));

    /// <summary>Takes small letters, spaces, and an O for a zero.</summary>
    public static string Parse(string text) =>
        string.Concat(text.ToUpperInvariant().Replace('O', '0').Replace('I', '1').Replace('L', '1').Where(char.IsAsciiLetterOrDigit));
}
