namespace Stories;

/// <summary>Something that a scene of the story has brought to light.</summary>
/// <param name="Scene">Where is saved that the scene is over.</param>
/// <param name="Name">The key of the clue's name.</param>
/// <param name="Ground">The colours behind it on photographs.</param>
/// <param name="Place">Where it was found, on the map of its state's model.</param>
public sealed record Clue(string Scene, string Name, Trinket Thing, Tones Ground, System.Numerics.Vector2 Place = default)
{
    /// <summary>The key of what June says about the clue.</summary>
    public string Line => Name + "_line";

    /// <summary>The share of the clue's height that hangs down below the plate on which it stands.</summary>
    public float Overhang { get; init; }
}
