using R3;

namespace Events;

/// <summary>When the player has finished his first quest at an event, its hosts show him their pass, where all that he earns brings him rewards.</summary>
sealed class PassLesson(BaseTutorialService tutorials, LevelEvents events, EventPasses passes, LevelQuestChapters quests, DialogueService dialogue, MUI ui)
    : QueuedTutorial(tutorials, LessonKeys.Pass, Urgency.EventPassLesson)
{
    EventPass? Pass => events.Here is { } here ? passes[here] : null;
    bool HasPrize => Pass?.Track?.Ready.Any() == true;
    PassScreen? Page => ui.Open<PassScreen>();

    public override void Subscribe() => Disposable.Add(quests.GotQuestAmount.Where(got => got > 0 && Pass?.Track is not null).Take(1).Subscribe(_ => CreateEvent()));

    protected override async Task Play(CancellationToken token)
    {
        // The player has found the pass by himself while the lesson waited.
        if (Pass!.Track!.Places.Any(place => Pass.Track[place] == TrackPlaceState.Taken))
        {
            End();
            return;
        }
        var (guide, look) = (Run.Guide(typeof(PassScreen)), Pass.Event.Pass);
        guide.Speaker = look.AtBar?.Speaker;
        await guide.Lead(() => ui.GetWindow<LevelEventGameScreen>().PassButton.Node, () => Page is not null, look.AtBar?.Text ?? "event_rules_pass");
        // The player has found the pass: even if the lesson breaks off now, it doesn't come again.
        End();
        if (look.Talk is not [] && Page is { } page)
            using (Run.Take(() => page.HasHost = false, () => page.HasHost = true))
                await dialogue.PlayAsync(new($"{Pass.Event.Look.NameKey}_pass", look.Talk), token);
        await guide.Lead(() => Page?.ClaimButton.Node, () => Page is null || !HasPrize);
    }
}
