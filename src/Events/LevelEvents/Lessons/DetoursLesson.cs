using R3;

namespace Events;

/// <summary>When the first event with a level of its own is on, shows the player where the way to it begins, and where he finds all that can be won there.</summary>
sealed class DetoursLesson(BaseTutorialService tutorials, LevelEvents events, MUI ui) : QueuedTutorial(tutorials, PrefKeys.LevelEventsUnlockTutorialEnded, Urgency.EventLesson)
{
    protected override bool IsNews => true;
    protected override bool NeedsLateButton => true;

    DetoursScreen? Page => ui.Open<DetoursScreen>();

    public override void Subscribe() =>
        Disposable.Add(Observable.Merge(events.All.Select(one => events.Of(one).State)).Where(_ => events.Open is not null).Take(1).Subscribe(_ => CreateEvent()));

    protected override async Task Play(CancellationToken token)
    {
        if (events.Open is null)
            return;
        var guide = Run.Guide(typeof(DetoursScreen));
        await guide.LeadAside(GameScreenScrollElementType.LevelEvents, () => Page is not null || events.Open is null, "detours_lesson");
        End();
        if (Page is { PrizesButton: not null } page)
            await guide.LetStay(page, () => page.PrizesButton, () => ui.Open<PrizesScreen>() is not null);
    }
}
