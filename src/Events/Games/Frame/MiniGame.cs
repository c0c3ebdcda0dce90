using LiveOps;
using R3;
using static Game.CalendarEventState;

namespace Events;

/// <summary>
/// What all mini-games have in common: the way in, the end of the event, and "decide, save, then show". A game adds what is played.
/// </summary>
public abstract class MiniGame<TPage>(EventDefinition definition, GameDesk desk) : IMiniGame where TPage : GamePage
{
    readonly Signal _woken = new();
    bool _isEntering;
    Func<CancellationToken, Task>? _wish;

    public LiveEvent Event { get; } = desk.Calendar.Of(definition);

    /// <summary>The page is open, and waits for the player.</summary>
    public virtual bool IsIdle { get; protected set; }

    /// <summary>There is something that the player could do there.</summary>
    public virtual bool HasNews => false;

    protected GameDesk Desk => desk;

    /// <summary>Counted from the first one on: the show of the last may still be ending in this one.</summary>
    protected int Visit { get; private set; }

    /// <summary>Turns of this visit that are being acted out. What was won in the last one may still fly.</summary>
    protected int Turns { get; private set; }

    /// <summary>Rewards that only the game can use wait for its next run when they come between two.</summary>
    protected virtual RewardContext? Context => null;

    public virtual void OnAwake()
    {
        Event.Ended += run => Send($"{definition.Feature}_{run}", "game_rest_text", TakeRest());
        desk.Level.Own(Event.State.Subscribe(state =>
        {
            if (state != Active)
                Close();
            if (Context is not { } context)
                return;
            if (state == Active)
                desk.Contexts.OnContextStarted(context);
            else
                desk.Contexts.OnContextEnded(context);
        }));
    }

    public async Task EnterAsync()
    {
        if (_isEntering || !await JoinAsync())
            return;
        Prepare();
        var models = await Background.Run(Rehearse);
        desk.Level.Token.ThrowIfCancellationRequested();
        var page = desk.Ui.GetWindow<TPage>();
        page.Open(Event, token => VisitAsync(page, token));
        await page.WaitClosed(desk.Level.Token);
        GC.KeepAlive(models);
    }

    public abstract Task<bool> StepAsync(CancellationToken token);

    /// <summary>He takes part from now on. When nobody answers, he is told so, and the next tap tries again.</summary>
    async Task<bool> JoinAsync()
    {
        _isEntering = true;
        try
        {
            return await desk.Ui.Ask(Event.JoinAsync(), isJoined => !isJoined, desk.Level.Token);
        }
        finally
        {
            _isEntering = false;
        }
    }

    /// <summary>Reads what <see cref="Rehearse"/> needs of the save, which belongs to the game's own thread.</summary>
    protected virtual void Prepare() { }

    /// <summary>Builds the page's models beside the frames, on another thread, so that its opening finds them on their shelves.</summary>
    /// <returns>Keeps them there.</returns>
    protected abstract object Rehearse();

    /// <summary>Answers what is tapped there, until the result is disposed. What takes time is a <see cref="Wish"/>.</summary>
    /// <param name="token">Ends with the page, or with the event.</param>
    protected abstract IDisposable Listen(TPage page, CancellationToken token);

    /// <summary>The page has opened: lay out what there is.</summary>
    protected virtual Task ArriveAsync(TPage page, CancellationToken token) => Task.CompletedTask;

    /// <summary>After each wish, and once a second: shows what has changed, and lets happen what happens by itself.</summary>
    protected virtual Task RefreshAsync(TPage page, CancellationToken token) => Task.CompletedTask;

    /// <summary>What goes on while the page waits for the player. Called off as soon as he wants something.</summary>
    protected virtual Task RestAsync(TPage page, CancellationToken token) => Wait.UnscaledSeconds(1, token);

    /// <summary>The player wants something. He gets it as soon as he has got what he wanted before.</summary>
    protected void Wish(Func<CancellationToken, Task> wish)
    {
        _wish = wish;
        _woken.Fire();
    }

    /// <summary>The event is over: takes out of the save what was won there and never taken. The player gets it by letter.</summary>
    protected virtual IReadOnlyList<Reward> TakeRest() => [];

    /// <summary>
    /// Decides, saves, then shows. A game that is killed in the midst of it goes on from where the show would have ended, with all prizes.
    /// </summary>
    /// <param name="decide">Takes the price and writes down what comes of it; all that reaches the disk at once. None: the player can't.</param>
    /// <returns>Whether anything was decided. Ends when the player has his prizes.</returns>
    protected async Task<bool> TakeAsync(Func<Turn?> decide, CancellationToken token)
    {
        var (turn, visit) = ((Turn?)null, Visit);
        Turns++;
        try
        {
            PrefsManager.Together(() =>
            {
                if ((turn = decide()) is null)
                    return;
                desk.Rewards.Promise(turn.Prizes);
                Event.NoteWon(turn.Prizes);
            });
            if (turn is null)
                return false;
            await turn.PlayAsync(desk.Rewards, desk.Level, token);
            return true;
        }
        finally
        {
            if (visit == Visit)
                Turns--;
        }
    }

    /// <summary>By letter, if there is a mailbox.</summary>
    /// <param name="reason">There is one letter for each.</param>
    protected void Send(string reason, string text, IReadOnlyList<Reward> rest)
    {
        if (rest is [])
            return;
        Event.NoteWon(rest);
        if (desk.Letters.Only()?.TryAdd(new(reason, definition.Name ?? "game_rest_title", text, rest) { Kind = definition.Feature, Icon = MailboxItemIcon.Event }) != true)
            desk.Rewards.Promise(rest);
    }

    /// <summary>The event is over: coins that are enough for something in its exchange have bought it.</summary>
    protected void SendTrades(int run, Exchange exchange) => Send($"{definition.Feature}_trades_{run}", "game_rest_traded", exchange.TradeRest());

    async Task VisitAsync(TPage page, CancellationToken token)
    {
        (Visit, Turns, _wish) = (Visit + 1, 0, null);
        var visit = Visit;
        using var buttons = Listen(page, token);
        // Not only when its last turn is over: he may be back by then.
        using var leaving = token.Register(buttons.Dispose);
        try
        {
            await ArriveAsync(page, token);
            while (true)
            {
                token.ThrowIfCancellationRequested();
                await RefreshAsync(page, token);
                IsIdle = true;
                if (_wish is null)
                    await WaitAsync(page, token);
                if (Turns > 0)
                    await Wait.Until(() => Turns == 0, token);
                if (_wish is not { } wish)
                    continue;
                (_wish, IsIdle) = (null, false);
                await wish(token);
            }
        }
        finally
        {
            if (visit == Visit)
                IsIdle = false;
        }
    }

    async Task WaitAsync(TPage page, CancellationToken token)
    {
        var resting = CancellationTokenSource.CreateLinkedTokenSource(token);
        var woken = _woken.Wait(token);
        Rest(resting.Token).Detach();
        try
        {
            await woken;
        }
        finally
        {
            resting.End();
        }

        async Task Rest(CancellationToken rest)
        {
            await RestAsync(page, rest);
            if (!rest.IsCancellationRequested)
                _woken.Fire();
        }
    }

    /// <summary>Whatever he was doing there: the event is over, and he is told so on the main screen, unless the event itself does.</summary>
    void Close()
    {
        var open = desk.Ui.OpenedWindows.Where(window => window is TPage or IPartOf<TPage>).Reverse().ToArray();
        foreach (var window in open)
            window.CloseByFade();
        if (open is not [] && definition.Closing is null)
            desk.Ui.ShowWindowByFade<GameOverPopup>();
    }
}

/// <summary>A game as the robot plays it, without eyes or hands.</summary>
public interface IMiniGame : ICalendarListener
{
    LiveEvent Event { get; }
    bool IsIdle { get; }
    bool HasNews { get; }

    /// <summary>Opens the page as soon as the screen is free. Ends when it has closed.</summary>
    Task EnterAsync();

    /// <summary>Does what a sensible player would do next on the open page. False: there is nothing that he can do now.</summary>
    Task<bool> StepAsync(CancellationToken token);
}

/// <summary>What every game needs.</summary>
public sealed record GameDesk(
    EventCalendar Calendar, GameStats Stats, RewardService Rewards, RewardContextService Contexts, OffersService Offers, MUI Ui, QuestEvents Facts, IEnumerable<ILocalLetters> Letters, Linker Level);
