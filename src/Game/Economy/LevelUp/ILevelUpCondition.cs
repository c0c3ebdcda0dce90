using Engine;
using R3;

namespace Game;

/// <summary>Something that has to be done before the player may move on. A feature registers its own with the level's services.</summary>
public interface ILevelUpCondition
{
    /// <summary>Changes whenever the player has come further.</summary>
    ReadOnlyReactiveProperty<LevelUpProgress> Progress { get; }

    Sprite Icon { get; }

    /// <summary>In the player's language.</summary>
    string Text { get; }

    /// <summary>False on levels that don't want it.</summary>
    bool IsAsked => true;

    /// <summary>The player moves on, and leaves here what it takes.</summary>
    void Pay() { }
}

/// <summary>How many of how many.</summary>
public readonly record struct LevelUpProgress(int Done, int All)
{
    public bool IsMet => Done >= All;
}
