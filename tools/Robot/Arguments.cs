namespace Robot;

static class Arguments
{
    /// <summary>The number after a name on the command line.</summary>
    public static int? Option(this string[] args, string name) => Array.IndexOf(args, name) is >= 0 and var index ? int.Parse(args[index + 1]) : null;

    /// <inheritdoc cref="Option(string[], string)"/>
    public static int Option(this string[] args, string name, int fallback) => args.Option(name) ?? fallback;
}
