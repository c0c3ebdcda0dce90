using System.Numerics;
using Art;
using Engine;
using Game;

namespace Robot;

/// <summary>Touches whatever he sees, as often and as long as he likes, and has no patience with animations.</summary>
class Toddler
{
    /// <summary>Seconds without a sight of the level, after which he mostly looks for the way out.</summary>
    const double Attention = 15;

    protected readonly GameHost _game;
    protected readonly Randomness _whim;
    readonly Hand _hand = new();
    double _sawLevelAt;

    public Toddler(GameHost game, Randomness whim)
    {
        (_game, _whim) = (game, whim);
        game.Runtime.Input.Source = _hand;
    }

    public int Touches { get; private set; }

    /// <summary>The chance that his big sister builds on a lot for him when she looks in.</summary>
    public virtual double Help => .3;

    protected Runtime Runtime => _game.Runtime;
    protected MUI Ui => _game.Level!.Get<MUI>();

    /// <summary>He has been away from the road for so long that he wants to go back there.</summary>
    protected bool IsHomesick
    {
        get
        {
            if (Ui.OpenedWindows is [GameScreen])
                _sawLevelAt = Runtime.Clock.UnscaledTime;
            return Runtime.Clock.UnscaledTime > _sawLevelAt + Attention;
        }
    }

    /// <summary>Does one thing, and waits between no time at all and a second.</summary>
    public virtual void Act()
    {
        var isHomesick = IsHomesick;
        switch (_whim.Range(0, 200))
        {
            case < 140 when isHomesick && WayOut() is { } close: Touch(close); break;
            case < 110: Touch(AnyTarget()); break;
            case < 130: Touch(AnyTarget(), seconds: _whim.Range(.3f, 4)); break;
            case < 150: Hammer(AnyTarget()); break;
            case < 165: Touch(AnyPixel()); break;
            case < 183: Drag(AnyPixel(), AnyPixel()); break;
            case < 191: TouchBoth(AnyTarget(), AnyTarget()); break;
            case < 195: (_hand.State.Position, _hand.State.Wheel) = (AnyPixel(), new(0, _whim.Range(-3, 4))); break;
            case < 199: PressEscape(); break;
            default: GoAway(); break;
        }
        Runtime.Play(_whim.Chance(.5) ? .02 : _whim.Range(0, 1f));
    }

    Vector2 AnyPixel() => Runtime.Screen.Size * new Vector2(_whim.Range(0, 1f), _whim.Range(0, 1f));

    /// <summary>
    /// A button or a thing in the world that a finger can reach. Businesses and what they sell more often, close buttons less
    /// often: what lies behind them is the point.
    /// </summary>
    Vector2 AnyTarget()
    {
        Vector2[] favourites = [.. Buttons().Where(button => button.Node.Get<UnlockBuyButton>() is not null).Select(button => button.Place), .. Things()];
        if (favourites.Length > 0 && _whim.Chance(.4))
            return favourites[_whim.Range(0, favourites.Length)];
        var skipsClosing = _whim.Chance(.6);
        Vector2[] targets = [.. Buttons().Where(button => !skipsClosing || !Closes(button.Node)).Select(button => button.Place), .. Things()];
        return targets.Length > 0 ? targets[_whim.Range(0, targets.Length)] : AnyPixel();
    }

    protected Vector2? WayOut() => Buttons().Where(button => Closes(button.Node)).Select(button => (Vector2?)button.Place).LastOrDefault();

    /// <summary>Windows without a frame, such as a race, have such a button of their own.</summary>
    protected static bool Closes(Node button) => button.Name == Icon.Close.Name || button.GetInParents<WindowFrame>()?.CloseButton.Node == button;

    protected IEnumerable<(Node Node, Vector2 Place)> Buttons() =>
        from canvas in Runtime.Ui.Canvases
        from control in canvas.Node.All<IClickable>(includeInactive: false)
        let node = ((Component)control).Node
        where node.IsActive && node.IsUi
        let place = Hand.PlaceOf(node.Rect)
        where IsOnScreen(place) && Runtime.Ui.TopmostAt(place)?.Node.IsIn(node) == true
        select (node, place);

    protected IEnumerable<Vector2> Things() =>
        from thing in _game.Level!.Get<ICurrentLevel>().Level.Node.All<MouseClickableObject>(includeInactive: false)
        let seen = _game.Level!.Get<MCamera>().WorldCamera.WorldToScreen(thing.Transform.Position + Vector3.UnitY)
        let place = new Vector2(seen.X, seen.Y)
        where IsOnScreen(place) && _game.Level!.Get<MUI>().WorldZone.IsUnder(place)
        select place;

    protected bool IsOnScreen(Vector2 place) => place == Vector2.Clamp(place, Vector2.Zero, Runtime.Screen.Size);

    protected void Touch(Vector2 place, double seconds = 0)
    {
        Touches++;
        _hand.Press(place);
        Runtime.Step();
        Runtime.Play(seconds);
        _hand.Release();
        Runtime.Step();
    }

    /// <summary>The same spot, faster than any window comes or goes.</summary>
    void Hammer(Vector2 place)
    {
        for (var count = _whim.Range(2, 8); count > 0; count--)
            Touch(place);
    }

    void TouchBoth(Vector2 one, Vector2 other)
    {
        _hand.Press(other, finger: 2);
        Touch(one);
        _hand.Release(finger: 2);
    }

    void Drag(Vector2 from, Vector2 to)
    {
        const int frames = 12;
        Touches++;
        _hand.Press(from);
        for (var frame = 0; frame <= frames; frame++)
        {
            _hand.Move(Vector2.Lerp(from, to, (float)frame / frames));
            Runtime.Step();
        }
        _hand.Release();
    }

    protected void PressEscape()
    {
        _hand.State.Keys[Key.Escape] = true;
        Runtime.Step();
        _hand.State.Keys[Key.Escape] = false;
    }

    protected void GoAway()
    {
        Runtime.Application.Pause();
        ((SimulatedTime)Runtime.Clock.Provider).Advance(TimeSpan.FromMinutes(_whim.Range(1, 180)));
        Runtime.Application.Resume();
    }
}
