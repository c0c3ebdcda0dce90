namespace Gallery;

/// <summary>Something that needs a running level with its services.</summary>
record LevelExhibit(string Group, string Name, Action<Engine.Scope> Open) : Exhibit(Group, Name, _ => { })
{
    /// <summary>The event whose level it is shown in. None: it is shown in the campaign's first.</summary>
    public string? Event { get; init; }
}
