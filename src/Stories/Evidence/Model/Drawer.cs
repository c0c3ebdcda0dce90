namespace Stories;

/// <summary>A drawer with gems for a clue. Each clue has a free one, and a top secret one with many more.</summary>
/// <param name="Step">The number of the clue, from 0.</param>
public readonly record struct Drawer(int Step, bool IsSecret);

public enum DrawerState
{
    /// <summary>The clue hasn't been found.</summary>
    Closed,

    /// <summary>The clue was found, but the drawer has to be bought.</summary>
    Locked,
    Ready,
    Empty,
}
