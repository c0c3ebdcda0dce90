using System.Numerics;

namespace Game;

/// <summary>The front of a business: whoever works there stands at a window of his own, and the others are shut.</summary>
public sealed class StaffWindows : Component
{
    /// <summary>Canvas units of a metre for which the notices are drawn.</summary>
    const float Drawn = 196;

    const float Hidden = -3.6f, Standing = -1.14f, Up = 2.5f;

    static readonly Lighting Morning = Lighting.Portrait with { ToSun = new(-.6f, .34f, 1.1f), Surfaces = new(.84f, .83f, .86f) };

    readonly Kit _kit = new();
    readonly Node[] _shutters;
    readonly PersonLook?[] _looks;
    readonly Node?[] _people;
    readonly Node _front, _awning = StaffFront.Awning.Moving();

    /// <summary>Windows whose managers aren't made yet. That takes long, so they appear one by one after the screen has opened.</summary>
    readonly Queue<int> _coming = [];

    bool _isWindowNew;

    internal StaffWindows(int windows)
    {
        (_looks, _people) = (new PersonLook?[windows], new Node?[windows]);
        _shutters = [.. Enumerable.Range(0, windows).Select(window => StaffFront.Shutter.Moving().Placed(StaffFront.Sill(window, windows).X, 0, -.62f))];
        Notices = [.. Enumerable.Range(0, windows).Select(_ => _kit.StaffNotice())];
        _front = StaffFront.Of(windows).Standing();
        Scene = new("staff front") { _front, _awning.Placed(y: 2.86f, z: .36f), StaffFront.Bell.Standing().Placed(StaffFront.Sill(0, windows).X + .82f, .12f, .5f) };
        Scene.Add(_shutters);
        View = _kit.Outlook(Scene, Morning, pitch: 6, field: 16).With([.. Notices.Select(notice => notice.Node)]);
        View.Node.Add(this);
    }

    public ModelView View { get; }

    /// <summary>What covers each window: it says why it is shut, and takes the taps on who stands there.</summary>
    public IReadOnlyList<StaffNotice> Notices { get; }

    Node Scene { get; }

    /// <summary>In the colour of a business. Its awning rolls out.</summary>
    public void Paint(Color color)
    {
        _front.Require<MeshRenderer>().Tint = _awning.Require<MeshRenderer>().Tint = color;
        _ = _awning.ScaleTo(1, .3f).From(new Vector3(1, .2f, 1)).Ease(Ease.OutBack).Unscaled();
    }

    /// <summary>Shows so many metres from the view's lower to its upper edge.</summary>
    public void Look(float middle, float metres)
    {
        View.Look(new(0, middle, 0), metres);
        var size = View.Rect.Height / metres / Drawn;
        foreach (var (window, notice) in Notices.Index())
        {
            notice.On(View, StaffFront.Sill(window, Notices.Count) + new Vector3(0, 1.2f, 0));
            notice.Rect.LocalScale = new(size, size, 1);
        }
    }

    /// <summary>Somebody comes up behind the counter, or goes down and lets the shutter fall.</summary>
    public void Show(int window, PersonLook? look, bool animate)
    {
        if (look == _looks[window] && (look is not null || animate))
            return;
        _looks[window] = look;
        var (shutter, leaving) = (_shutters[window], _people[window]);
        _people[window] = null;
        if (leaving is not null && animate)
            _ = leaving.MoveLocalYTo(Hidden, .2f).Ease(Ease.InQuad).Unscaled().OnComplete(leaving.Destroy);
        else
            leaving?.Destroy();
        if (look is not null && animate)
            ComeUp(window, look);
        else if (look is not null)
        {
            _coming.Enqueue(window);
            _isWindowNew = true;
        }
        if (animate)
            _ = shutter.MoveLocalYTo(look is null ? 0 : Up, .3f).Ease(look is null ? Ease.OutBounce : Ease.OutQuad).Unscaled();
        else
            shutter.Transform.LocalPosition = shutter.Transform.LocalPosition with { Y = look is null ? 0 : Up };
    }

    protected override void OnUpdate()
    {
        if (!_isWindowNew && _coming.TryDequeue(out var window) && _people[window] is null && _looks[window] is { } look)
            ComeUp(window, look);
        _isWindowNew = false;
    }

    void ComeUp(int window, PersonLook look)
    {
        var person = _people[window] = _kit.Actor(look, new(StaffFront.Sill(window, _looks.Length).X, Standing, -1.1f), look.Feminine ? 174 : 186, 1.78f, "Waving", Mood.Grin);
        Scene.Add(person);
        _ = person.MoveLocalYTo(Standing, .35f).From(Hidden).Ease(Ease.OutBack).Unscaled();
    }
}
