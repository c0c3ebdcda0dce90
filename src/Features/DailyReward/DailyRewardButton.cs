using R3;

namespace Features;

/// <summary>Stands at the side of the main screen until the day's reward is taken.</summary>
sealed class DailyRewardButton(DailyRewardService daily, MUI ui, Linker level) : ISideButton
{
    public GameScreenScrollElementType Type => GameScreenScrollElementType.DailyLoginReward;
    public FeatureGate Gate => daily.Gate;

    public RoundButton Button { get; private set; }

    public RoundButton Build(Kit kit)
    {
        Button = kit.RoundEventButton(Icon.Gift, new(0xFFC23C, 0xF5841A));
        Button.Clicked += () => ui.ShowWindowByFade<DailyRewardScreenV2>(WindowOpenSource.Manual);
        level.Own(daily.Today.CombineLatest(daily.Gate.State, (today, _) => today).Subscribe(today =>
        {
            Button.Node.ActiveSelf = !today.IsClaimed;
            Button.Badge.Count = daily.CanClaim ? 1 : 0;
            Button.Text = daily.Gate.IsOpen ? "daily_day".Localized(today.Day) : "";
        }));
        return Button;
    }
}
