namespace Game;

/// <summary>What belongs to a column at the side of the main screen.</summary>
/// <param name="RolledAmount">Buttons that are always seen. One more is, as long as it has something to give.</param>
sealed record GameScreenScrollData(bool IsLeft, int RolledAmount)
{
    public static readonly GameScreenScrollData Left = new(true, 3), Right = new(false, 3);

    public bool Owns(GameScreenScrollElementType type) => IsLeft == type < GameScreenScrollElementType.Right;
}
