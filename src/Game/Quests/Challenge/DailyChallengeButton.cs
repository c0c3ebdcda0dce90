using Engine;
using R3;

namespace Game;

/// <summary>The way to the daily challenge, at the side of the main screen. It counts down to the end of the day, when the day's prizes are gone.</summary>
public sealed class DailyChallengeButton(MDailyChallengeEvent challenge, MUI ui, TipController tips, ClocksService clocks,
    FairClock time, Linker level) : ISideButton
{
    public GameScreenScrollElementType Type => GameScreenScrollElementType.DailyChallenge;

    public RoundButton Button { get; private set; }

    public RoundButton Build(Kit kit)
    {
        var padlock = kit.AnimatableLock(80);
        Button = kit.RoundEventButton(Icon.Quest, new(0xFFD75C, 0xF0981E)).With(padlock);
        Button.Clicked += OnClicked;
        padlock.Node.ActiveSelf = false;
        level.Own(challenge.State.Subscribe(state =>
        {
            Button.Node.ActiveSelf = state != CalendarEventState.Undefined;
            if (state == CalendarEventState.Locked)
                padlock.Show();
            else if (padlock.Node.ActiveSelf)
                padlock.AnimateUnlock();
            ShowTime();
        }));
        level.Own(challenge.ClaimableAmount.Subscribe(amount => Button.Badge.Count = amount));
        level.Own(clocks.Seconds.Subscribe(_ => ShowTime()));
        return Button;
    }

    void ShowTime() => Button.Text = challenge.IsActive ? (challenge.Progress.Daily.End - time.LocalNow).FormatTimeEV4Max2() : "";

    void OnClicked()
    {
        if (challenge.IsActive)
            ui.ShowWindowByFade<DailyChallengePopup>(WindowOpenSource.Manual);
        else
            tips.ShowTip("chall_tip".Localized(MDailyChallengeEvent.UnlockStationLevel, $"{challenge.UnlockStation.Type}".Localized()),
                Button.Rect, TipDirection.Left);
    }
}
