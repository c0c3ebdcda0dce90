namespace Game;

/// <summary>The way from what a commercial pays now to what it will.</summary>
public sealed class UIScaleRewardsProgressView(ScaleRewardsConfig offer, Amount now, Bar bar, Amount next, Label description) : ScaleRewardView(offer)
{
    int? _shownLevel;

    /// <summary>While it was seen, the amount has grown.</summary>
    public event Action? LevelReached;

    protected override void OnEnable()
    {
        _shownLevel = null;
        base.OnEnable();
    }

    protected override void SetModel(ScaleRewardsModel model)
    {
        (now.Text, next.Text) = ($"{model.CurrentReward.GetIntAmount()}", $"{model.NextReward.GetIntAmount()}");
        next.Node.ActiveSelf = model.IsGrowing;
        (bar.Value, bar.Text) = model.IsGrowing ? ((float)model.WatchedAds / model.NeedWatchAds, $"{model.WatchedAds}/{model.NeedWatchAds}") : (1, "");
        description.SetText(model.IsGrowing ? "scale_reward_description" : "scale_reward_max", model.CurrentLevel + 1, model.NeedWatchAds - model.WatchedAds);
        if (model.CurrentLevel > _shownLevel)
            LevelReached?.Invoke();
        _shownLevel = model.CurrentLevel;
    }
}

partial class Kit
{
    public UIScaleRewardsProgressView ScaleRewardsProgress(ScaleRewardsConfig offer, float width)
    {
        var icon = RewardLooks.Of(offer.Currency).Icon;
        var (now, next) = (Amount(icon, size: 56), Amount(icon, size: 56, style: Letters.Value(56, Letters.Green)));
        var bar = Bar(Tones.Gold, width: width - 400);
        var description = Text("", Letters.Caption(40, Letters.LightBrown)).Sized(width, 54);
        var view = new UIScaleRewardsProgressView(offer, now, bar, next, description);
        Column(14, description, Row(now, bar, next)).Node.Add(view);
        return view;
    }
}
