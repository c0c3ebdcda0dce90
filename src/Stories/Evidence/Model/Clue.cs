namespace Stories;

/// <summary>Something that a scene of the story has proved.</summary>
/// <param name="Scene">Where the save says that it is over.</param>
/// <param name="Name">The key of what it is called.</param>
/// <param name="Ground">Behind it on photographs.</param>
/// <param name="Place">Where it was found, on the model of its state.</param>
public sealed record Clue(string Scene, string Name, Trinket Thing, Tones Ground, System.Numerics.Vector2 Place = default)
{
    /// <summary>What June has to say about it.</summary>
    public string Line => Name + "_line";

    /// <summary>The share of its height that hangs down from whatever it stands on.</summary>
    public float Overhang { get; init; }
}
