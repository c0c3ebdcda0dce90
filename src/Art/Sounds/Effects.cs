namespace Art;

/// <summary>The short sounds of the game. Taps are the quietest: they are heard a thousand times.</summary>
public static partial class Effects;
