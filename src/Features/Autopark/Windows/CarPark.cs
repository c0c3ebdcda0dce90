using System.Numerics;
using static Features.ParkModels;

namespace Features;

/// <summary>All cars in their bays, one behind each name. The camera rides up the front like a lift, and the lamps of each floor come on as it passes.</summary>
sealed class CarPark : Component
{
    /// <summary>Canvas units of a metre.</summary>
    const float Metre = 84;

    const float Pitch = 11, Middle = -7.07f;

    static readonly Lighting Evening = Lighting.Display with
    {
        ToSun = new(-.5f, .4f, 1), Sun = new Vector3(1, .88f, .74f) * 2.5f, Sky = new Vector3(.86f, .8f, 1) * 1.35f, Bounce = new Vector3(1, .62f, .55f) * .6f,
        HazeAmount = 0, ContactShadows = false, Rim = .35f, IsStudio = true,
    };

    readonly Node _tower = new("tower"), _plates = Node.Ui("plates").Fill();
    readonly List<ParkBay> _bays = [];
    ModelView _view;
    Node? _gleaming;
    float _pause;

    /// <summary>The player wants to see a car from near.</summary>
    public event Action<AutoparkCar>? Picked;

    public IReadOnlyList<ParkBay> Bays => _bays;

    /// <summary>Where a bay has its foot, from the middle of the front.</summary>
    static Vector3 FootOf(int place) => new((place % Columns - (Columns - 1) / 2f) * BayWidth, -(place / Columns) * DeckHeight, 0);

    /// <summary>Where a place in the tower is seen, from the middle of the page.</summary>
    static Vector2 On(Vector3 place)
    {
        var (down, flat) = MathF.SinCos(float.DegreesToRadians(Pitch));
        return new Vector2(place.X, (place.Y - Middle) * flat - place.Z * down) * Metre;
    }

    /// <param name="cars">In the order in which they stand.</param>
    public void Park(IReadOnlyList<AutoparkCar> cars, AutoparkInventory inventory)
    {
        if (!_bays.Select(bay => (bay.Car, bay.IsFound)).SequenceEqual(cars.Select(car => (car, car.IsUnlocked))))
        {
            _bays.Clear();
            _tower.DestroyChildren();
            _plates.DestroyChildren();
            _tower.Add(new Node("roof") { new MeshRenderer { Mesh = ParkModels.Roof, Material = SignPainter.Material, CastsShadow = false } });
            foreach (var (place, car) in cars.Index())
                Add(car, FootOf(place));
        }
        foreach (var bay in _bays)
            bay.Refresh(inventory);
    }

    /// <summary>The camera rides from the cars that are still missing up to the rarest.</summary>
    public void RideUp()
    {
        const float floor = .17f;
        var floors = (_bays.Count + Columns - 1) / Columns;
        new Sequence(this).Unscaled().Link(Node)
            .Insert(0, this.MoveLocalYTo(0, floor * (floors + 1)).FromAtStart(DeckHeight * Metre * 1.4f).Ease(Ease.OutCubic));
        foreach (var (place, bay) in _bays.Index())
            bay.LightUp((floors - 1 - place / Columns) * floor + place % Columns * .04f);
        (_gleaming, _pause) = (null, 3);
    }

    protected override void OnCreate()
    {
        _view = new(_tower) { Pitch = Pitch, FieldOfView = 4, Middle = new(0, Middle, 0), Lighting = Evening, Detail = 1.5f };
        var picture = Node.Ui("cars").Fill();
        picture.Add(_view);
        Node.Add(picture, _plates);
        OnRectSizeChanged();
    }

    protected override void OnRectSizeChanged() => _view?.Width = Rect.Width / Metre;

    /// <summary>Now and then one car turns a little, so that the light runs over it. Never two.</summary>
    protected override void OnUpdate()
    {
        _pause -= Clock.UnscaledDelta;
        if (_pause > 0 || _bays.Where(bay => bay.IsFound).ToArray().RandomElement() is not { } bay || bay.Model == _gleaming)
            return;
        (_gleaming, _pause) = (bay.Model, Runtime.Current.Random.Range(4f, 7f));
        bay.Gleam();
    }

    void Add(AutoparkCar car, Vector3 foot)
    {
        var bay = new ParkBay(car);
        bay.Model.Transform.LocalPosition = foot;
        _tower.Add(bay.Model);
        var (beam, ceiling) = (On(foot + new Vector3(0, -Beam / 2, Depth / 2)), On(foot + new Vector3(0, DeckHeight - Beam, Depth / 2)));
        var button = bay.Build(new(), new(BayWidth * Metre, ceiling.Y - beam.Y));
        _plates.Add(button.At(Corner.Center, Corner.Bottom, beam.X, beam.Y - ParkBay.PlateHeight / 2 - 5));
        bay.Tapped += () => Picked?.Invoke(car);
        _bays.Add(bay);
    }
}
