namespace Game;

/// <summary>What belongs to a column at the side of the main screen.</summary>
/// <param name="RolledAmount">Buttons that are always seen.</param>
sealed record GameScreenScrollData(bool IsLeft, int RolledAmount)
{
    public static readonly GameScreenScrollData Left = new(true, 4), Right = new(false, 4);

    public bool Owns(GameScreenScrollElementType type) => IsLeft == type < GameScreenScrollElementType.Right;
}
