using R3;
using static Game.CalendarEventState;

namespace Events;

/// <summary>Leads the player to a game when it is there for the first time. Each game adds what it teaches on its page.</summary>
/// <param name="place">The place of the game's button.</param>
/// <param name="line">The text key of what the hero says about the button.</param>
abstract class GameLesson<TPage>(BaseTutorialService tutorials, IMiniGame game, GameScreenScrollElementType place, string line, string endedKey, MUI ui)
    : QueuedTutorial(tutorials, endedKey, Urgency.EventLesson) where TPage : GamePage
{
    protected sealed override bool IsNews => true;

    protected virtual string Line => line;

    /// <summary>Null if the event ends during the lesson.</summary>
    protected TPage? Page => ui.Open<TPage>();

    protected bool IsOver => Page is null;

    /// <summary>Where an impatient player ends what the page shows, with a tap. Null: nowhere.</summary>
    protected virtual Node? Room => null;

    public sealed override void Subscribe()
    {
        Disposable.Add(game.Event.State.Where(state => state == Active && IsNotEnded).Subscribe(_ => CreateEvent()));
        PlayOn<TPage>(ui);
    }

    /// <summary>The lesson begins, and leads the player to the page.</summary>
    protected virtual void Begin() { }

    /// <summary>Teaches the game. Called when the page is open and waits for the player.</summary>
    protected abstract Task Teach(TPage page, Guide guide, CancellationToken token);

    /// <summary>Waits until the page has played its shows.</summary>
    protected async Task WaitForPage(Guide guide)
    {
        using (Room is { } room ? guide.Allow(room) : null)
            await guide.Expect(() => IsOver || game.IsIdle, seconds: 20);
    }

    protected sealed override async Task Play(CancellationToken token)
    {
        if (game.Event.State.CurrentValue != Active)
            return;
        Begin();
        var guide = Run.Guide(typeof(TPage), typeof(ExchangeWindow));
        if (!await guide.LeadTo<TPage>(game.Event, ui, place, Line))
            return;
        // The player has found the page: even if the lesson breaks off now, it doesn't come again.
        End();
        await WaitForPage(guide);
        if (Page is { } page)
            await Teach(page, guide, token);
    }
}
