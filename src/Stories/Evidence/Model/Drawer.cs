namespace Stories;

/// <summary>What a clue pays: gems for everybody, and many more from the top secret drawer beside them.</summary>
/// <param name="Step">Of the clue, counted from 0.</param>
public readonly record struct Drawer(int Step, bool IsSecret);

public enum DrawerState
{
    /// <summary>Its clue hasn't been found.</summary>
    Closed,

    /// <summary>Its clue was found. It has to be bought.</summary>
    Locked,
    Ready,
    Empty,
}
