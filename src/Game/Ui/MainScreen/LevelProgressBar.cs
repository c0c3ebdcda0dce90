using Engine;
using R3;

namespace Game;

/// <summary>Counts the stars that have arrived, up to those that open the next part of the level.</summary>
public sealed class LevelProgressBar(LevelBar view) : Component
{
    LevelStats _level;
    StarsConfig _stars;

    /// <summary>Where stars land.</summary>
    public Rect StarPoint => view.Star.Rect;

    void Construct(MLevelStats level, LevelBalanceService balance) => (_level, _stars) = (level.Stats, balance.BalanceConfig.StarsConfig);

    protected override void OnCreate() => Own(_level.LevelStarsAmountUI.Subscribe(Show));

    void Show(int stars)
    {
        var step = _stars.GetStarLevelIndex(stars);
        var start = _stars.GetStarsPreviousLevel(step);
        view.Level = step + 1;
        view.Bar.Set(stars - start, _stars.GetStarsNextLevel(step) - start, " / ");
    }
}

partial class Kit
{
    public LevelProgressBar LevelProgressBar()
    {
        var view = LevelBar(Game.Icon.Gift);
        var bar = new LevelProgressBar(view);
        view.Node.Add(bar);
        return bar;
    }
}
