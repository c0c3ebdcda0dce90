namespace Game;

/// <summary>Tells the keys of a feature that puts them together while the game runs, such as one for each quest.</summary>
public interface IPrefKeySource
{
    IEnumerable<(string Name, PrefKeyType Type)> Keys { get; }

    /// <summary>What they are called in the player's profile. Those that aren't here travel under their own names.</summary>
    IEnumerable<(string Name, string ShortName)> ShortNames => [];
}
