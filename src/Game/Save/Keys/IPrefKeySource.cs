namespace Game;

/// <summary>Tells the keys of a feature that puts them together while the game runs, such as one for each quest.</summary>
public interface IPrefKeySource
{
    IEnumerable<(string Name, PrefKeyType Type)> Keys { get; }

    /// <summary>The keys' short names in the player's profile. Keys without one travel under their own names.</summary>
    IEnumerable<(string Name, string ShortName)> ShortNames => [];
}
