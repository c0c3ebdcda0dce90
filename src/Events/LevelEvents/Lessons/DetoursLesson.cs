using R3;

namespace Events;

/// <summary>When the first event with a level of its own is on, shows the player where the way to it begins, and where he finds all that can be won there.</summary>
sealed class DetoursLesson(BaseTutorialService tutorials, LevelEvents events, ClocksService clocks, MUI ui)
    : QueuedTutorial(tutorials, PrefKeys.LevelEventsUnlockTutorialEnded, Urgency.EventLesson)
{
    protected override bool IsNews => true;
    protected override bool NeedsLateButton => true;

    public override void Subscribe() =>
        Disposable.Add(Observable.Merge(events.All.Select(one => events.Of(one).State)).Where(_ => events.Open is not null).Take(1).Subscribe(_ => CreateEvent()));

    protected override async Task Play(CancellationToken token)
    {
        if (events.Open is { } open)
            await Lead(events.Of(open));
        // The event was over before the player had found the way to it. The next one, which may be on already, brings the lesson again once this showing has ended.
        if (IsNotEnded)
            Disposable.Add(clocks.Seconds.Take(1).Subscribe(_ => Subscribe()));
    }

    async Task Lead(LiveEvent live)
    {
        // The lesson waits for a quiet road. Whoever has gone there meanwhile knows the way.
        if (live.IsJoined.CurrentValue)
        {
            End();
            return;
        }
        var guide = Run.Guide(typeof(DetoursScreen));
        if (!await guide.LeadTo<DetoursScreen>(live, ui, GameScreenScrollElementType.LevelEvents, "detours_lesson"))
            return;
        End();
        if (ui.Open<DetoursScreen>() is not { PrizesButton: not null } page)
            return;
        page.IsTour = true;
        await guide.LetStay(page, () => page.PrizesButton, () => ui.Open<PrizesScreen>() is not null);
    }
}
