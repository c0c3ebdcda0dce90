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

    protected override void OnCreate()
    {
        Show(_level.LevelStarsAmountUI.CurrentValue, isNews: false);
        Own(_level.LevelStarsAmountUI.Skip(1).Subscribe(stars => Show(stars, isNews: true)));
    }

    void Show(int stars, bool isNews)
    {
        var step = _stars.GetStarLevelIndex(stars);
        var (start, end) = (_stars.GetStarsPreviousLevel(step), _stars.GetStarsNextLevel(step));
        // Businesses go on earning stars after the last step.
        stars = Math.Min(stars, end);
        view.Level = step + 1;
        view.Reward.Sprite = step == _stars.MaxStarLevelIndex ? Icon.Done : Icon.Gift;
        view.ShowSteps(end - start);
        if (isNews)
            view.Bar.AnimateProgress(stars - start, end - start).Detach();
        else
            view.Bar.UpdateImmediate(stars - start, end - start);
    }
}

partial class Kit
{
    public LevelProgressBar LevelProgressBar()
    {
        var view = LevelBar(Game.Icon.Gift);
        var bar = new LevelProgressBar(view);
        view.Node.Add(bar);
        view.Node.Require<Image>().Explaining("star_bar_tip", TipDirection.Down);
        return bar;
    }
}
