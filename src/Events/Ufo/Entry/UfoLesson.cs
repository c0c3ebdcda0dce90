using R3;
using static Game.CalendarEventState;

namespace Events;

/// <summary>
/// When the visitors have landed for the first time, shows how their pass works: quests bring photos, photos bring levels, and levels bring rewards. It ends
/// with what the longest journey brings.
/// </summary>
sealed class UfoLesson(BaseTutorialService tutorials, UfoPass pass, MUI ui) : QueuedTutorial(tutorials, UfoKeys.LessonEnded, Urgency.EventLesson)
{
    protected override bool IsNews => true;

    /// <summary>Null if the event ends during the lesson.</summary>
    UfoPassPage? Page => ui.Open<UfoPassPage>();

    /// <summary>A reward of the free row can be taken.</summary>
    bool HasGift => pass.Track.Ready.Any(static place => place.Row == 0);
    int Taken => pass.Track.Places.Count(place => place.Row == 0 && pass.Track[place] == TrackPlaceState.Taken);

    public override void Subscribe()
    {
        Disposable.Add(pass.Event.State.Where(state => state == Active && IsNotEnded).Subscribe(_ => CreateEvent()));
        PlayOn<UfoPassPage>(ui);
    }

    protected override async Task Play(CancellationToken token)
    {
        if (pass.Event.State.CurrentValue != Active)
            return;
        var guide = Run.Guide(typeof(UfoPassPage));
        if (!await guide.LeadTo<UfoPassPage>(pass.Event, ui, GameScreenScrollElementType.Ufo, "ufo_lesson_visit"))
            return;
        // The player has found the page: even if the lesson breaks off now, it doesn't come again.
        End();
        // He may be looking at the quests already.
        Page?.ShowPass();
        await LeadToGift(guide, "ufo_lesson_claim");
        await guide.Lead(() => Page?.QuestsTab.Node, () => Page is null or { ShowsQuests: true }, "ufo_lesson_quests");
        var claimed = pass.Quests.TimesDone;
        // With his first quest, the player gets a whole level.
        using (pass.Quests.Claimed.Take(1).Subscribe(_ => pass.Add(pass.Numbers.LevelPrice)))
            await guide.Lead(() => Page?.ReadyQuest, () => Page is null || pass.Quests.Ready.CurrentValue == 0 || pass.Quests.TimesDone > claimed, "ufo_lesson_photo");
        await guide.Lead(() => Page?.PassTab.Node, () => Page is null or { ShowsQuests: false });
        await LeadToGift(guide, "ufo_lesson_level");
        // The ticket doesn't cover the reward on its way.
        await Wait.Until(() => Page is null || pass.IsIdle, token);
        await guide.Settle();
        if (Page is not null && !pass.Track.Has(2))
            ui.ShowWindowByFade<SaturnTicketPopup>();
    }

    /// <summary>One reward is enough: whoever comes days after the visitors has more of them than the page can show at once.</summary>
    Task LeadToGift(Guide guide, string line)
    {
        var before = Taken;
        return guide.Lead(() => Page?.ReadyCell, () => Page is null || !HasGift || Taken > before, line);
    }
}

/// <summary>The lesson in a module of its own, since some games run without lessons.</summary>
sealed class UfoLessonModule : ITutorialModule
{
    public void Core(ScopeBuilder services) => services.Tutorial<UfoLesson>(TutorialOrder.UfoPass);
}
