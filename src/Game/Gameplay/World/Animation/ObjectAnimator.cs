namespace Game;

/// <summary>A short show on things of the level: steps that begin one after the other, each at its own time.</summary>
public sealed class ObjectAnimator(params ObjectAnimation[] steps)
{
    /// <summary>Ends when the last step has begun. Cancelling lets those that have begun play on.</summary>
    public async Task Play(CancellationToken token)
    {
        foreach (var step in steps)
            step.SetStartView?.Invoke();
        foreach (var step in steps)
        {
            await Wait.Seconds(step.JoinInterval, token);
            step.Play();
        }
    }
}
