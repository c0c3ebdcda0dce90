using R3;

namespace Game;

/// <summary>Something that has to be done before the player may move on. A feature registers its own with the level's services.</summary>
public interface ILevelUpCondition
{
    /// <summary>How much of the condition is done.</summary>
    ReadOnlyReactiveProperty<LevelUpProgress> Progress { get; }

    Sprite Icon { get; }

    /// <summary>In the player's language.</summary>
    string Text { get; }

    /// <summary>False on levels that don't want it.</summary>
    bool IsAsked => true;

    /// <summary>Takes what the condition costs, when the player moves on.</summary>
    void Pay() { }

    /// <summary>The player wants to move on, and nothing else is missing: once he is back on the road, he is shown where to go.</summary>
    void ShowWay() { }
}

/// <summary>How much is done, and how much there is to do.</summary>
public readonly record struct LevelUpProgress(int Done, int All)
{
    public bool IsMet => Done >= All;
}
