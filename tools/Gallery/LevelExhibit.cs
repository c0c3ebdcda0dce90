namespace Gallery;

/// <summary>Something that needs a running level with its services.</summary>
record LevelExhibit(string Group, string Name, Action<Engine.Scope> Open) : Exhibit(Group, Name, _ => { });
