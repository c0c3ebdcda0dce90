using R3;
using static Game.CalendarEventState;

namespace Events;

/// <summary>The first time that a game is there, the hero takes the player along. A game adds what is taught on its page.</summary>
/// <param name="place">Of the game's button.</param>
/// <param name="line">What is said about it.</param>
abstract class GameLesson<TPage>(BaseTutorialService tutorials, IMiniGame game, GameScreenScrollElementType place, string line, string endedKey, MUI ui)
    : QueuedTutorial(tutorials, endedKey, Urgency.EventLesson) where TPage : GamePage
{
    protected sealed override bool IsNews => true;

    protected virtual string Line => line;

    /// <summary>Gone when the event ends in the midst of it.</summary>
    protected TPage? Page => ui.Open<TPage>();

    /// <summary>Where its coins buy goods, while it is open.</summary>
    protected ExchangeWindow? Shop => ui.Open<ExchangeWindow>();

    protected bool IsOver => Page is null;

    public sealed override void Subscribe()
    {
        Disposable.Add(game.Event.State.Where(state => state == Active).Take(1).Subscribe(_ => CreateEvent()));
        PlayOn<TPage>(ui);
    }

    /// <summary>The page is open, and waits for the player.</summary>
    protected abstract Task Teach(TPage page, Guide guide, CancellationToken token);

    /// <summary>Until the page has shown what it had to show.</summary>
    protected Task WaitForPage(Guide guide) => guide.Expect(() => IsOver || game.IsIdle, seconds: 20);

    protected sealed override async Task Play(CancellationToken token)
    {
        if (game.Event.State.CurrentValue != Active)
            return;
        var guide = Run.Guide(typeof(TPage), typeof(ExchangeWindow));
        if (!await guide.LeadTo<TPage>(game.Event, ui, place, Line))
            return;
        // Who is there has found it, whatever happens now.
        End();
        await WaitForPage(guide);
        if (Page is { } page)
            await Teach(page, guide, token);
    }
}
