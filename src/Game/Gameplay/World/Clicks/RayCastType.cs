namespace Game;

/// <summary>The worlds that can be tapped: the level, and the scenes of the games within the game.</summary>
public enum RayCastType { Core, Digging, GoldRush, BoardGame }
