namespace Art;

/// <summary>Words on things, in the player's language. The English ones are the keys of their translations, line by line.</summary>
public static class Lettering
{
    /// <summary>Finds the translation of a line; none for what is only paint, such as the names of firms.</summary>
    public static Func<string, string?> Find { get; set; } = _ => null;

    /// <summary>Whether a translation was found since the painter of a sign set this to false. Such a sign has to be painted anew in another language.</summary>
    [field: ThreadStatic]
    internal static bool HasSpoken { get; set; }

    internal static string Translated(string line)
    {
        if (Find(line) is not { } translation)
            return line;
        HasSpoken = true;
        return translation;
    }
}
