using System.Numerics;

namespace Events;

/// <summary>The picture of the shop: the salesman behind the tents at dusk, who holds his coat open.</summary>
sealed class Salesman : Component
{
    /// <summary>From the camera to his nose. At this distance, pockets at the edge look as wide as those in the middle, and fit their buttons.</summary>
    const float Distance = 42;

    /// <summary>Canvas units of a metre, in a portrait window.</summary>
    const float Metre = 131.4f;

    static readonly Vector3 Highest = new(0, 8.7f, 0);

    static readonly Lighting Dusk = Lighting.GoldenHour with
    {
        ToSun = new(-.55f, .75f, 1.2f), Sun = new Vector3(1, .86f, .7f) * 2.1f, Sky = new Vector3(.6f, .56f, 1) * .72f, Bounce = new Vector3(1, .6f, .45f) * .5f,
        Surfaces = new(.92f), Rim = .9f, ContactShadows = false, HazeAmount = 0,
        Lamps = [new(new(0, 5.2f, 4), 6, new(.7f, .42f, .2f)), new(new(0, -1, 5), 8, new(.4f, .24f, .12f))],
    };

    readonly ModelView _view;
    readonly RaccoonHead[] _heads = [new(new(0, 4, 3), 0), new(new(0, 0, -4), 1), new(new(0, 0, 2), 2)];
    readonly Node[] _halves;
    readonly Pocket[] _pockets;
    readonly CoatCut _cut;
    readonly Node _body = new("body");
    float _turn;

    public Salesman(Guise guise, CoatCut cut)
    {
        _cut = cut;
        _pockets = [.. cut.Pockets.Select(_ => new Pocket(guise.Trim))];
        _halves = [.. new[] { -1, 1 }.Select(side => new Node("half") { Part(Coat.Half(guise, cut, side)) })];
        foreach (var (pocket, place) in _pockets.Zip(cut.Pockets))
            _halves[place.X < 0 ? 0 : 1].Add(new Node("pocket") { pocket }.At(place.X, place.Y, 1.15f));
        var scene = new Node("salesman") { Part(SalesmanModels.Place(guise)), _body };
        _body.Add([Part(SalesmanModels.Bodies()), Part(SalesmanModels.Back(guise)), .. _halves]);
        foreach (var (head, model, place, size) in new[]
        {
            (_heads[0], SalesmanModels.Upper(guise), new Vector3(0, 5.72f, .75f), 1.24f), (_heads[1], SalesmanModels.Middle(), new(0, 1.62f, .5f), 1.18f),
            (_heads[2], SalesmanModels.Lower(), new(0, -4.15f, .6f), 1.22f),
        })
            _body.Add(new Node("head") { head, Part(model) }.At(place.X, place.Y, place.Z).Scaled(size));
        _view = Make("view", new ModelView(scene) { Pitch = 0, Lighting = Dusk, LargestDetailed = 1536, IsLively = true }).Fill();
        _view.Node.Add(new LampsOnStage(_view));
    }

    public void Show(int pocket, ExchangeGood? good) => _pockets[pocket].Show(good);

    /// <summary>Shows all of the salesman, from the hat down.</summary>
    /// <param name="scale">The size of things against a portrait window.</param>
    public void Fit(float scale)
    {
        var metres = Rect.Size / (Metre * scale);
        _view.Open(metres, Distance);
        _view.Middle = _cut == CoatCut.Long ? default : Highest - new Vector3(0, metres.Y / 2, 0);
    }

    /// <summary>Where a point of the salesman is seen, from the middle of the window.</summary>
    public Vector2 Seen(float x, float y, float z = 0) => _view.Seen(new(x, y, z));

    public Vector2 SeenPocket(int number) => Seen(_cut.Pockets[number].X, _cut.Pockets[number].Y, 1.5f);

    /// <summary>Where the place of a pack is seen when he has turned around.</summary>
    public Vector2 SeenPin(int number) => Seen(_cut.Pins[number].X, _cut.Pins[number].Y, 1.5f);

    /// <summary>He looks left and right, and opens his coat.</summary>
    public Tween Open()
    {
        _heads[0].LookAround();
        var opening = new Sequence(this).Unscaled();
        foreach (var half in _halves)
            opening.Insert(.25, half.ScaleTo(1, .5f).From(new Vector3(.12f, 1, 1)).Ease(Ease.OutBack));
        return opening;
    }

    /// <summary>Turns the salesman around, to his back or to his front again.</summary>
    public void Turn(bool isAway) => Tween.Between(_turn, isAway ? 180 : 0, .45f, at =>
    {
        _body.Transform.LocalRotation = Rotations.Yaw(_turn = at);
        // Goods that are thicker than the coat would be seen from behind.
        foreach (var pocket in _pockets)
            pocket.Node.ActiveSelf = at < 90;
    }, this).Ease(Ease.InOutSine).Unscaled();

    public void Refuse()
    {
        foreach (var head in _heads)
            head.Refuse();
    }

    public void Nod()
    {
        foreach (var head in _heads)
            head.Nod();
    }

    protected override void OnCreate() => Node.Add(_view);

    static Node Part(Mesh mesh) => new(mesh.Name) { new MeshRenderer { Mesh = mesh, Material = SignPainter.Material } };
}
