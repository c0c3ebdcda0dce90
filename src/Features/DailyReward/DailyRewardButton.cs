using R3;

namespace Features;

/// <summary>Stands at the side of the main screen. Once the day's reward is taken, it counts down to the next, and can still be looked at.</summary>
sealed class DailyRewardButton(DailyRewardService daily, ClocksService clocks, MUI ui, Linker level) : ISideButton
{
    public GameScreenScrollElementType Type => GameScreenScrollElementType.DailyLoginReward;
    public FeatureGate Gate => daily.Gate;

    public RoundButton Button { get; private set; }

    public RoundButton Build(Kit kit)
    {
        Button = kit.RoundEventButton(Icon.Gift, new(0xFFC23C, 0xF5841A));
        Button.Clicked += () => ui.ShowWindowByFade<DailyRewardScreenV2>(WindowOpenSource.Manual);
        level.Own(daily.Today.CombineLatest(daily.Gate.State, (_, _) => Unit.Default).Merge(clocks.Seconds.Where(_ => daily.Today.CurrentValue.IsClaimed).AsUnitObservable())
            .Subscribe(_ => Show(daily.Today.CurrentValue)));
        return Button;
    }

    void Show((int Day, bool IsClaimed) today)
    {
        Button.Badge.Count = daily.CanClaim ? 1 : 0;
        if (today.IsClaimed)
            Button.TimeLeft = daily.UntilNextDay;
        else
            Button.Text = daily.Gate.IsOpen ? "daily_day".Localized(today.Day) : "";
    }
}
