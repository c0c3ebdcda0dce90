namespace Game;

/// <summary>The colours of cars, as collections and events tell them apart.</summary>
public enum CarSubtype
{
    None,
    Red,
    Green,
    Blue,
    Yellow,
    Orange,
    Pink,
    Grey,
    White,
    Black,
    Brown,
}
