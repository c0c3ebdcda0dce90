using Engine;

namespace Desktop;

/// <summary>Plays the game in its window, as fast as the screen shows frames, until the player closes it.</summary>
sealed class Player(Runtime game, Window window, WallClock time, string? shots)
{
    /// <summary>After a hiccup the game goes on slowly rather than jump.</summary>
    const double LongestFrame = .1;

    /// <summary>Seconds between two frames after which the machine must have slept.</summary>
    const double Sleep = 10;

    readonly Photographer? _photographer = shots is null ? null : new(window, game.Clock, shots);

    public void Play()
    {
        var (last, lastUtc) = (time.GetTimestamp(), time.GetUtcNow());
        while (!window.IsClosing)
        {
            if (window.IsMinimised != game.Paused.Value)
                game.Paused.Value = window.IsMinimised;
            else if ((time.GetUtcNow() - lastUtc).TotalSeconds > Sleep && !game.Paused.Value)
            {
                time.At(lastUtc, () => game.Paused.Value = true);
                game.Paused.Value = false;
            }

            var elapsed = time.GetElapsedTime(last).TotalSeconds;
            (last, lastUtc) = (time.GetTimestamp(), time.GetUtcNow());
            if (game.Paused.Value)
            {
                Thread.Sleep(50);
                window.Present();
                continue;
            }
            game.Step(Math.Min(elapsed, LongestFrame), draw: true);
            _photographer?.Look();
            window.Present();
        }
    }
}
