using R3;

namespace Game;

/// <summary>
/// One showing of a tutorial. All that it takes from the player is given back when it ends, is skipped or fails, the last
/// thing first. Each result gives its own thing back earlier when it is disposed.
/// </summary>
public sealed partial class TutorialRun(Scope level) : IDisposable
{
    static readonly Logger Log = Logger.For<TutorialRun>();

    readonly CancellationTokenSource _life = new();
    readonly Stack<IDisposable> _undo = [];

    /// <summary>Cancelled just before everything is given back.</summary>
    public CancellationToken Token => _life.Token;

    MUI Ui => level.Get<MUI>();

    /// <summary>Notes how to give something back. It happens once.</summary>
    public IDisposable Undo(Action giveBack)
    {
        var step = Disposable.Create(giveBack);
        if (_life.IsCancellationRequested)
            step.Dispose();
        else
            _undo.Push(step);
        return step;
    }

    /// <summary>Keeps something until the run is over.</summary>
    public IDisposable Hold(IDisposable taken) => Undo(taken.Dispose);

    /// <summary>Plays a part of a scene, for as long as the player doesn't skip it.</summary>
    /// <param name="play">Its token ends with the part.</param>
    /// <param name="skip">Puts everything where the part would have left it.</param>
    /// <param name="skippableAfter">Seconds until the button comes.</param>
    /// <returns>Whether it was skipped.</returns>
    public async Task<bool> Phase(Func<CancellationToken, Task> play, Action skip, double skippableAfter = 0)
    {
        var isSkipped = await Flow.Race(Token, OnSkipped, play) == 0;
        if (isSkipped)
            skip();
        return isSkipped;

        async Task OnSkipped(CancellationToken token)
        {
            if (skippableAfter > 0)
                await Wait.Seconds(skippableAfter, token);
            var window = Ui.ShowWindowByFade<SkipTutorialWindow>();
            try
            {
                await window.OnSkippedAsync(token);
            }
            finally
            {
                if (window.IsOpened.CurrentValue)
                    window.Close();
            }
        }
    }

    /// <summary>Gives everything back. If one step fails, the others still happen.</summary>
    public void Dispose()
    {
        Guard(_life.Cancel);
        while (_undo.TryPop(out var step))
            Guard(step.Dispose);
    }

    static void Guard(Action step)
    {
        try
        {
            step();
        }
        catch (Exception exception)
        {
            Log.Error(exception);
        }
    }
}
