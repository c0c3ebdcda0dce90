namespace Game;

/// <summary>Tells the keys of a feature that puts them together while the game runs, such as one for each quest.</summary>
public interface IPrefKeySource
{
    IEnumerable<(string Name, PrefKeyType Type)> Keys { get; }
}
