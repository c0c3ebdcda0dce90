namespace Game;

/// <summary>Describes one of the columns at the sides of the main screen.</summary>
/// <param name="RolledAmount">The number of buttons in a rolled-up column. Another one joins them while it has something to collect.</param>
sealed record GameScreenScrollData(bool IsLeft, int RolledAmount)
{
    public static readonly GameScreenScrollData Left = new(true, 3), Right = new(false, 3);

    public bool Owns(GameScreenScrollElementType type) => IsLeft == type < GameScreenScrollElementType.Right;
}
