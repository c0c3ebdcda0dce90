using System.Numerics;
using Engine;
using Game;

namespace Robot;

/// <summary>A player who does as he is told, with a finger: reads what is said, taps where the arrow points, and takes what is handed to him.</summary>
public sealed class Pupil
{
    /// <summary>Seconds for which the player looks at something before he taps it.</summary>
    const double Glance = 1.2;

    readonly GameHost _game;
    readonly Hand _hand = new();

    public Pupil(GameHost game) => (_game, game.Runtime.Input.Source) = (game, _hand);

    /// <summary>Fires before each tap, with the name of what is tapped.</summary>
    public event Action<string>? Tapping;

    /// <summary>Fires when there is nothing to tap just now.</summary>
    public event Action? Waiting;

    /// <summary>Whether something has the screen, or waits for it.</summary>
    public bool IsTaught => !IsLeaving
        && (Level.Get<QueuedEventsController>() is { HasCurrentEvent: true } or { HasPendingEvents: true } || Ui.OpenedWindows is not [GameScreen]);

    /// <summary>What an arrow points at, in a lesson or outside of one.</summary>
    Rect? Arrow => Ui.Overlay.All<UIArrow>(includeInactive: false).FirstOrDefault()?.Target as Rect;

    bool IsLeaving => _game.Root!.Get<MSceneLoader>().IsSceneLoading;
    Scope Level => _game.Level!;
    MUI Ui => Level.Get<MUI>();

    /// <summary>Does as he is told until the player has the screen to himself again.</summary>
    public void Attend(double mostSeconds = 300)
    {
        var end = _game.Runtime.Clock.RealTime + mostSeconds;
        while (IsTaught)
        {
            if (_game.Runtime.Clock.RealTime > end)
                throw new TimeoutException($"The player is stuck. Open: {string.Join(", ", Ui.OpenedWindows.Select(window => window.GetType().Name))}");
            Step();
        }
    }

    /// <summary>Taps the next thing that the player is meant to, or waits a moment for one.</summary>
    public void Step()
    {
        if (Next() is null)
        {
            Waiting?.Invoke();
            _game.Play(.2);
            return;
        }
        _game.Play(Glance);
        if (!IsLeaving && Next() is var (name, pixels))
        {
            Tapping?.Invoke(name ?? NameAt(pixels));
            Tap(pixels);
        }
    }

    /// <summary>Taps where an arrow points outside of lessons. False when there is none.</summary>
    public bool FollowArrow()
    {
        if (Arrow is not { } target)
            return false;
        Tap(Hand.PlaceOf(target));
        return true;
    }

    public void Tap(Node node) => Tap(Hand.PlaceOf(node.Rect));

    public void Tap(Vector2 pixels)
    {
        _hand.Press(pixels);
        _game.Runtime.Step();
        _hand.Release();
        _game.Play(.1);
    }

    (string? Name, Vector2 Pixels)? Next()
    {
        var middle = _game.Runtime.Screen.Size / 2;
        if (Ui.OpenedWindows.OfType<PlayerDialogueScreen>().FirstOrDefault() is { } talk)
            return talk is { CurrentLine: { } line, IsPrintingNow: false } ? (line.Text, middle) : null;
        if (Arrow is { } target)
            return (null, Hand.PlaceOf(target));
        var window = Ui.OpenedWindows[^1];
        if (window is GameScreen or FadeScreen or CinematicEffectWindow or SkipTutorialWindow || window.IsClosing)
            return null;
        // The way out of a window that nobody explains: its close button, or else the last of its buttons.
        var buttons = window.Node.All<Button>().Where(button => button.CanClick && button.Node.Get<UIRewardedButton>() is null or { IsFree: true }).ToArray();
        var close = window.Node.All<WindowFrame>().FirstOrDefault()?.CloseButton;
        return (buttons.Contains(close) ? close : buttons.LastOrDefault()) is { } way ? (window.GetType().Name, Hand.PlaceOf(way.Rect)) : null;
    }

    string NameAt(Vector2 pixels) =>
        pixels == Vector2.Clamp(pixels, default, _game.Runtime.Screen.Size) && _game.Runtime.Ui.TopmostAt(pixels)?.Node.GetInParents<Button>() is { } button
            ? button.Node.Name
            : throw new InvalidOperationException("The arrow points at no button on the screen.");
}
