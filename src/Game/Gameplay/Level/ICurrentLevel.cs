namespace Game;

/// <summary>Holds the level that is being played.</summary>
public interface ICurrentLevel
{
    Level Level { get; }
}

/// <summary>The level that stands in the active scene.</summary>
sealed class CurrentLevel : ICurrentLevel
{
    public Level Level => field ??= Runtime.Current.Scenes.Active.All<Level>().First();
}
