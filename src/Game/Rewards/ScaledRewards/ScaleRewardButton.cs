namespace Game;

/// <summary>Pays an offer for a commercial; when all attempts are used, it counts down to the next.</summary>
public sealed class ScaleRewardButton(ScaleRewardsConfig offer, UIRewardedButton button, Badge attempts) : ScaleRewardView(offer)
{
    protected override void OnCreate() => button.Earned += () => Service.Pay(Offer, Node);

    protected override void OnEnable()
    {
        base.OnEnable();
        if (Service.GetAttempts(Offer).Left > 0)
            button.PingAdViewInteraction();
    }

    protected override void SetModel(ScaleRewardsModel model)
    {
        var (left, untilNext) = Service.GetAttempts(Offer);
        attempts.Count = left;
        button.Initialize(Offer.GetPlacement(model.CurrentLevel + 1), $"+{model.CurrentReward.GetIntAmount()}");
        if (left == 0)
            button.SetCooldown(untilNext.TotalSeconds);
    }
}

partial class Kit
{
    public ScaleRewardButton ScaleRewardButton(ScaleRewardsConfig offer, float width, float height)
    {
        var (button, attempts) = (AdButton().Sized(width, height), Badge(tones: Tones.Navy));
        var paying = new ScaleRewardButton(offer, button, attempts);
        button.With(attempts.At(Corner.TopRight, Corner.Center, -12, 12)).Node.Add(paying);
        return paying;
    }
}
