namespace Art;

/// <summary>Words on things, in the player's language. The English ones are the keys of their translations, line by line.</summary>
public static class Lettering
{
    /// <summary>Stands in until the game has its texts.</summary>
    static readonly Func<string, string?> NotYet = _ => null;

    /// <summary>Finds the translation of a line; none for what is only paint, such as the names of firms.</summary>
    public static Func<string, string?> Find { get; set; } = NotYet;

    /// <summary>Whether a translation was found since the painter of a sign set this to false. Such a sign has to be painted anew in another language.</summary>
    [field: ThreadStatic]
    internal static bool HasSpoken { get; set; }

    internal static string Translated(string line)
    {
        // The first signs are painted while the game starts. Any of them may have to be translated later.
        HasSpoken |= Find == NotYet;
        if (Find(line) is not { } translation)
            return line;
        HasSpoken = true;
        return translation;
    }
}
