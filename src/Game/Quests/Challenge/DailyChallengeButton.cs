using R3;

namespace Game;

/// <summary>The way to the daily challenge, at the side of the main screen. It counts down to the end of the week.</summary>
public sealed class DailyChallengeButton(MDailyChallengeEvent challenge, MUI ui, ClocksService clocks, FairClock time, Linker level) : ISideButton
{
    /// <summary>What isn't taken by the end of the day is gone. So long before it, the button warns of that, and counts down to midnight.</summary>
    static readonly TimeSpan LastCall = TimeSpan.FromHours(1);

    public GameScreenScrollElementType Type => GameScreenScrollElementType.DailyChallenge;

    public FeatureGate? Gate => challenge.IsEnabled ? challenge.Gate : null;

    public RoundButton Button { get; private set; }

    public RoundButton Build(Kit kit)
    {
        Button = kit.RoundEventButton(Icon.Quest, new(0xFFD75C, 0xF0981E));
        Button.Clicked += () => ui.ShowWindowByFade<DailyChallengePopup>(WindowOpenSource.Manual);
        level.Own(challenge.State.Subscribe(state =>
        {
            Button.Node.ActiveSelf = state != CalendarEventState.Undefined;
            ShowTime();
        }));
        level.Own(challenge.ClaimableAmount.Subscribe(amount => Button.Badge.Count = amount));
        level.Own(clocks.Seconds.Subscribe(_ => ShowTime()));
        return Button;
    }

    void ShowTime()
    {
        var day = time.UntilMidnight;
        Button.IsUrgent = challenge.IsActive && day < LastCall
            && (challenge.Quests.Any(quest => quest.IsReady) || challenge.Progress.Daily.Claimable.Any()
                || challenge.Progress.Weekly.End == challenge.Progress.Daily.End && challenge.Progress.Weekly.Claimable.Any());
        Button.TimeLeft = !challenge.IsActive ? null : Button.IsUrgent ? day : challenge.Progress.UntilNextWeek;
    }
}
