namespace Game;

/// <summary>Holds the level that is being played.</summary>
public interface ICurrentLevel
{
    Level Level { get; }
}
