using LiveOps;
using R3;
using static Game.CalendarEventState;

namespace Events;

/// <summary>What all mini-games have in common: entering, the end of the event, and "decide, save, then show". Each game adds its rules and its page.</summary>
public abstract class MiniGame<TPage>(EventDefinition definition, GameDesk desk) : IMiniGame where TPage : GamePage
{
    readonly Signal _woken = new();
    bool _isEntering;
    Func<CancellationToken, Task>? _wish;

    public LiveEvent Event { get; } = desk.Calendar.Of(definition);

    /// <summary>The page is open, and waits for the player.</summary>
    public virtual bool IsIdle { get; protected set; }

    /// <summary>The player could do something in the game.</summary>
    public virtual bool HasNews => false;

    protected GameDesk Desk => desk;

    /// <summary>The number of the visit, counted from 1. A show of the last visit may still be ending in this one, and compares it.</summary>
    protected int Visit { get; private set; }

    /// <summary>How many turns of this visit are being acted out, including the flight of their prizes.</summary>
    protected int Turns { get; private set; }

    /// <summary>The context of rewards that only this game can use. They wait for its next run when they are won between two.</summary>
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

    public virtual async Task EnterAsync()
    {
        if (_isEntering || !await JoinAsync())
            return;
        Prepare();
        var models = await Background.Run(Rehearse);
        desk.Level.Token.ThrowIfCancellationRequested();
        // A chest that the player won on his last visit may have come meanwhile. The page would lie over it.
        if (desk.Ui.Open<LootBoxScreen>() is not null)
            await Wait.Until(() => desk.Ui.Open<LootBoxScreen>() is null, desk.Level.Token);
        // He may have looked at it beyond the event's end.
        if (Event.State.CurrentValue != Active)
            return;
        var page = desk.Ui.GetWindow<TPage>();
        page.Open(Event, token => VisitAsync(page, token));
        await page.WaitClosed(desk.Level.Token);
        GC.KeepAlive(models);
    }

    public abstract Task<bool> StepAsync(CancellationToken token);

    /// <summary>Joins the event. When the backend doesn't answer, the player is told, and can try again.</summary>
    async Task<bool> JoinAsync()
    {
        _isEntering = true;
        try
        {
            return await desk.Ui.Ask(Event.EnterAsync(), isJoined => !isJoined, desk.Level.Token);
        }
        finally
        {
            _isEntering = false;
        }
    }

    /// <summary>Reads from the save what <see cref="Rehearse"/> needs, since that runs on another thread.</summary>
    protected virtual void Prepare() { }

    /// <summary>Builds the page's models on another thread, so that the page opens at once.</summary>
    /// <returns>The models. They are kept as long as the page is open.</returns>
    protected abstract object Rehearse();

    /// <summary>Connects the page's buttons, until the result is disposed. What takes time is done as a <see cref="Wish"/>.</summary>
    /// <param name="token">Cancelled when the page closes, or the event ends.</param>
    protected abstract IDisposable Listen(TPage page, CancellationToken token);

    /// <summary>Fills the page when it has opened.</summary>
    protected virtual Task ArriveAsync(TPage page, CancellationToken token) => Task.CompletedTask;

    /// <summary>Called after each wish, and once a second: shows what has changed, and plays what happens by itself.</summary>
    protected virtual Task RefreshAsync(TPage page, CancellationToken token) => Task.CompletedTask;

    /// <summary>Runs while the page waits for the player. Cancelled as soon as he wants something.</summary>
    protected virtual Task RestAsync(TPage page, CancellationToken token) => Wait.UnscaledSeconds(1, token);

    /// <summary>Does what the player wants, after what he wanted before.</summary>
    protected void Wish(Func<CancellationToken, Task> wish)
    {
        _wish = wish;
        _woken.Fire();
    }

    /// <summary>The event is over: takes what the player has won and not claimed out of the game. He gets it by letter.</summary>
    protected virtual IReadOnlyList<Reward> TakeRest() => [];

    /// <summary>Decides, saves, then shows. If the program is killed during the show, all is saved as if the show had ended, with all prizes.</summary>
    /// <param name="decide">Takes the price, and saves the result. Both are written in one step. Null: the player can't do it.</param>
    /// <returns>Whether anything was decided. The task ends when the player has his prizes.</returns>
    protected async Task<bool> TakeAsync(Func<Turn?> decide, CancellationToken token)
    {
        var visit = Visit;
        Turns++;
        try
        {
            var turn = PrefsManager.Together(() =>
            {
                var decided = decide();
                if (decided is not null)
                {
                    desk.Rewards.Promise(decided.Prizes);
                    Event.NoteWon(decided.Prizes);
                }
                return decided;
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

    /// <summary>Sends rewards by letter, or gives them directly where there is no mailbox.</summary>
    /// <param name="reason">The letter's name. There is only one letter with each.</param>
    protected void Send(string reason, string text, IReadOnlyList<Reward> rest)
    {
        if (rest is [])
            return;
        Event.NoteWon(rest);
        if (desk.Letters.Only()?.TryAdd(new(reason, definition.Name ?? "game_rest_title", text, rest) { Kind = definition.Feature, Icon = MailboxItemIcon.Event }) != true)
            desk.Rewards.Promise(rest);
    }

    /// <summary>The event is over: trades the coins that are left for goods, and sends those by letter.</summary>
    protected void SendTrades(int run, Exchange exchange) => Send($"{definition.Feature}_trades_{run}", "game_rest_traded", exchange.TradeRest());

    async Task VisitAsync(TPage page, CancellationToken token)
    {
        (Visit, Turns, _wish) = (Visit + 1, 0, null);
        var visit = Visit;
        using var buttons = Listen(page, token);
        // Disconnects the buttons as soon as the page closes: if the player comes back while a turn still ends, each would work twice.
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

    /// <summary>Closes the game's windows when its event ends. If the event has no closing popup, a short one says why.</summary>
    void Close()
    {
        var open = desk.Ui.OpenedWindows.Where(window => window is TPage or IPartOf<TPage>).Reverse().ToArray();
        foreach (var window in open)
        {
            if (window is GamePage page)
                page.IsOver = definition.Closing is not null && Event.TookPart;
            window.CloseByFade();
        }
        if (open is not [] && definition.Closing is null)
            desk.Ui.ShowWindowByFade<GameOverPopup>(WindowOpenSource.AutoTrigger);
    }
}

/// <summary>A game as the robot plays it, without the page's buttons.</summary>
public interface IMiniGame : ICalendarListener
{
    LiveEvent Event { get; }
    bool IsIdle { get; }
    bool HasNews { get; }

    /// <summary>Opens the page as soon as its turn has come. The task ends when the page has closed.</summary>
    Task EnterAsync();

    /// <summary>Does what a sensible player would do next on the open page. False: there is nothing to do.</summary>
    Task<bool> StepAsync(CancellationToken token);
}

/// <summary>The services that every game needs.</summary>
public sealed record GameDesk(
    EventCalendar Calendar, GameStats Stats, RewardService Rewards, RewardContextService Contexts, OffersService Offers, MUI Ui, QuestEvents Facts, IEnumerable<ILocalLetters> Letters, Linker Level);
