namespace Gallery;

/// <summary>Leaves these words off all boards, for pictures that are kept as files. The game writes them there later, in the player's language.</summary>
sealed class EmptyBoards(params IReadOnlyList<string> words) : Component
{
    readonly Func<string, string?> _find = Lettering.Find;

    protected override void OnEnable() => Read(line => words.Contains(line) ? " " : _find(line));
    protected override void OnDisable() => Read(_find);

    static void Read(Func<string, string?> find)
    {
        Lettering.Find = find;
        SignPainter.Translate();
    }
}
