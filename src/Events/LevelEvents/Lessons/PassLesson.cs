using R3;

namespace Events;

/// <summary>What the player has earned in an event's level has brought him the first step of its pass: where that lies.</summary>
sealed class PassLesson(BaseTutorialService tutorials, LevelEvents events, EventPasses passes, MUI ui) : QueuedTutorial(tutorials, LessonKeys.Pass, Urgency.EventPassLesson)
{
    protected override bool IsNews => true;

    EventPass? Pass => events.Here is { } here ? passes[here] : null;
    bool HasPrize => Pass?.Track?.Ready.Any() == true;
    PassScreen? Page => ui.Open<PassScreen>();

    public override void Subscribe() => Disposable.Add(Pass?.Score.Where(_ => HasPrize).Take(1).Subscribe(_ => CreateEvent()) ?? R3.Disposable.Empty);

    protected override async Task Play(CancellationToken token)
    {
        // He may have taken it while the lesson waited.
        if (!HasPrize)
            return;
        var guide = Run.Guide(typeof(PassScreen));
        await guide.Lead(() => ui.GetWindow<LevelEventGameScreen>().PassButton.Node, () => Page is not null, "event_rules_pass");
        // Who is there has found it, whatever happens now.
        End();
        await guide.Lead(() => Page?.ClaimButton.Node, () => Page is null || !HasPrize);
    }
}
