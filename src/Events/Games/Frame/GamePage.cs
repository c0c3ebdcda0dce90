using R3;

namespace Events;

/// <summary>The page of a mini-game. The campaign goes on earning behind it, out of sight, and its news waits until the page closes.</summary>
public abstract class GamePage : Window
{
    /// <summary>One turn for all games, so that only one page is open at a time.</summary>
    static readonly QueuedEventType Turn = new(Urgency.Page);

    MBackMusic _music;
    QueuedUIMediator _queue;
    (LiveEvent Event, Func<CancellationToken, Task> Play)? _visit;

    public override bool IsFullScreen => true;
    public override QueuedEventType? Queue => Turn;

    /// <summary>The page's own song. Null: the song of the level goes on.</summary>
    protected virtual SoundRecipe? Song => null;

    /// <summary>Shows how long the event still lasts.</summary>
    public Pill Time { get; protected set; }

    void Construct(MBackMusic music, QueuedUIMediator queue) => (_music, _queue) = (music, queue);

    /// <summary>Opens the page as soon as its turn has come.</summary>
    /// <param name="play">Runs the game on the page. Cancelled when the page closes.</param>
    internal void Open(LiveEvent live, Func<CancellationToken, Task> play)
    {
        // The player is back before the page has faded out.
        if (IsClosing)
            Close();
        _visit = (live, play);
        OpenByFade();
    }

    /// <summary>The event is over: the page stays until its farewell covers it.</summary>
    internal bool IsOver { private get; set; }

    public override async Task WaitLeft(CancellationToken token)
    {
        if (IsOpened.CurrentValue && !IsClosing)
            await Observable.FromEvent<Window>(on => Closing += on, off => Closing -= off).FirstAsync(token);
        // Whatever else waits comes once the page has gone.
        if (!IsOver)
            await WaitClosed(token);
    }

    protected override Tween FadeOut() => IsOver ? new Sequence(this).Unscaled().Interval(.35).Append(base.FadeOut()) : base.FadeOut();

    protected override void SubscribeEvents()
    {
        IsOver = false;
        base.SubscribeEvents();
        if (_visit is not var (live, play))
            return;
        _visit = null;
        // The event may have ended while the page waited for its turn.
        if (live.State.CurrentValue != CalendarEventState.Active)
        {
            CloseByFade();
            return;
        }
        // Offers for players of the game may open over it.
        WhileOpen(_queue.LetPass(typeof(OfferPopup)));
        if (Song is { } song)
        {
            _music.FadeTo(song);
            WhileOpen(Disposable.Create(_music.FadeToBack));
        }
        WhileOpen(live.SecondsLeft.Subscribe(left => Time.Text = left.FormatTimeEV4Max2()));
        play(OpenToken).Detach();
    }
}

/// <summary>A window that belongs to a game's page, and closes with it when the event ends.</summary>
public interface IPartOf<TPage> where TPage : GamePage;
