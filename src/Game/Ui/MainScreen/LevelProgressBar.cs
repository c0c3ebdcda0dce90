using R3;

namespace Game;

/// <summary>Counts the stars that have landed, up to the number that opens the next part of the level.</summary>
public sealed class LevelProgressBar(LevelBar view) : Component
{
    Scope _scope;
    LevelStats _level;
    StarsConfig _stars;

    /// <summary>The place where flying stars land.</summary>
    public Rect StarPoint => view.Star.Rect;

    void Construct(Scope scope, MLevelStats level, LevelBalanceService balance) =>
        (_scope, _level, _stars) = (scope, level.Stats, balance.BalanceConfig.StarsConfig);

    /// <summary>Says what the player gets when the bar is full.</summary>
    internal string Explain()
    {
        var step = _stars.GetStarLevelIndex(_level.LevelStarsAmountUI.CurrentValue);
        if (step == _stars.MaxStarLevelIndex)
            return "star_bar_full";
        var next = _scope.Get<NewStarLevelEventController>().GetZoneScreenData(step + 1);
        var gift = RewardLooks.Of(next.Reward).GetAmountText(next.Reward);
        return next.IsLast ? "star_gift_last".Localized(gift)
            : next.NewBusinesses is [var business, ..] ? "star_gift_business".Localized(gift, $"{business.Station.Type}".Localized())
            : "star_gift_growth".Localized(gift, next.MaxLevel);
    }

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
        var view = LevelBar(Art.Icon.Gift);
        var bar = new LevelProgressBar(view);
        view.Node.Add(bar);
        view.Node.Require<Image>().Explaining(bar.Explain, TipDirection.Down);
        return bar;
    }
}
