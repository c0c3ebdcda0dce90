using System.Numerics;

namespace Features;

/// <summary>A bay with its car: in its colours with level and stars, or in silver with the promise of how rare it is.</summary>
sealed class ParkBay(AutoparkCar car)
{
    public const float PlateHeight = 104;

    const float Turn = 212, Ahead = .35f, LargestWidth = 4.6f, LargestHeight = 3.5f;

    readonly Node _body = new("car");
    Image _darkness;
    Node _stars, _grow, _new;
    Pill _level;

    public event Action? Tapped;

    public AutoparkCar Car => car;
    public bool IsFound { get; } = car.IsUnlocked;
    public RarityLook Look => IsFound ? car.Rarity.Look : ParkSurfaces.Silver;

    /// <summary>The bay as it stands in the tower.</summary>
    public Node Model { get; private init; } = new(car.Id);

    /// <summary>The button over the bay.</summary>
    public Button Button { get; private set; }

    /// <param name="size">From the middle of the beam to the ceiling.</param>
    public Button Build(Kit kit, Vector2 size)
    {
        var wall = new Node("wall") { new SpriteRenderer { Sprite = ParkSurfaces.Wall(Look), Size = new(ParkModels.BayWidth, ParkModels.DeckHeight - ParkModels.Beam + .1f) } };
        wall.Transform.LocalPosition = new(0, (ParkModels.DeckHeight - ParkModels.Beam) / 2, -ParkModels.Depth / 2);
        Model.Add(wall, new Node("floor") { new MeshRenderer { Mesh = ParkModels.Bay(Look), Material = SignPainter.Material, CastsShadow = false } }, _body);
        var mesh = car.Config.Model.CloseUp(inSilver: !IsFound);
        _body.Add(new MeshRenderer { Mesh = mesh, Material = SignPainter.Material, Moves = true });
        (_body.Transform.LocalPosition, _body.Transform.LocalRotation) = (new(0, .03f, Ahead), Rotations.Yaw(Turn));
        // Cars fill their bays; what is too large for one comes as a smaller toy.
        var seen = mesh.Positions.Select(point => Vector3.Transform(point, Rotations.Yaw(Turn))).ToArray();
        _body.Transform.LocalScale = new(Math.Min(1.15f, Math.Min(LargestWidth / (seen.Max(point => point.X) - seen.Min(point => point.X)), LargestHeight / seen.Max(point => point.Y))));

        Button = Make(car.Id, new Button(), size.X, size.Y + PlateHeight / 2);
        Button.Node.Add(new Image { Color = Color.Clear });
        Button.Clicked += () => Tapped?.Invoke();
        var plate = Node.Ui("plate").Sized(size.X, PlateHeight).At(Corner.Bottom).With(
            kit.Value(car.Config.NameTerm.Localized().InCapitals(), Letters.Outlined(42, Look.Dark)).Sized(390, 50).At(Corner.Top, 0, 2),
            _stars = Node.Ui("stars").Sized(230, 46).At(Corner.Bottom, 0, 9));
        Button.With(
            _darkness = kit.Surface(Surfaces.Plate(new(0x0C0624, 0x0C0624), 1)).Fill(new(0, PlateHeight / 2, 0, 0)),
            plate,
            _level = kit.Tag("", new(new(Look.Dark, Look.Dark), Inking.Ink, 0xFFFFFF), 33, 52).At(Corner.TopRight, -14, -14),
            _grow = kit.UpgradeBadge(62).At(Corner.Bottom, Corner.Center, 158, 31),
            _new = kit.NewMark(.52f).At(Corner.TopLeft, 8, -12));
        _darkness.Alpha = 0;
        if (!IsFound)
            plate.Add(kit.Text($"autopark_{car.Rarity}".ToLowerInvariant(), Letters.Outlined(33, car.Rarity.Look.Dark) with { Color = Color.Hex(car.Rarity.Look.Tones.Top) })
                .Sized(330, 42).At(Corner.Bottom, 0, 10));
        Button.ShrinkWhilePressed(plate, .94f);
        return Button;
    }

    public void Refresh(AutoparkInventory inventory)
    {
        _stars.DestroyChildren();
        if (IsFound)
            _stars.Add(new Kit().Row(-4, CarStars.Row(car, 44)).Fill());
        (_level.Node.ActiveSelf, _level.Text) = (IsFound, "autopark_card_level".Localized(car.Level));
        _new.ActiveSelf = inventory.IsNew(car);
        _grow.ActiveSelf = !_new.ActiveSelf && inventory.CanGrow(car);
    }

    /// <summary>The lamp flickers on, and a new car rolls forward into its light.</summary>
    public void LightUp(float delay)
    {
        new Sequence(_darkness).Unscaled().Link(Button.Node).Insert(0, _darkness.FadeTo(0, .3f).FromAtStart(.8f).Ease(Ease.OutBounce).Delay(delay));
        _darkness.Alpha = .8f;
        if (_new.ActiveSelf)
            _body.MoveLocalZTo(Ahead, .5f).FromAtStart(-1.4f).Ease(Ease.OutBack).Delay(delay + .15f).Unscaled();
    }

    /// <summary>The light runs over hood and chrome while the car turns.</summary>
    public void Gleam() => new Sequence(_body).Unscaled().Link(Button.Node)
        .Append(_body.RotateLocalTo(Rotations.Yaw(Turn - 16), .7f).Ease(Ease.InOutSine))
        .Append(_body.RotateLocalTo(Rotations.Yaw(Turn + 10), 1.1f).Ease(Ease.InOutSine))
        .Append(_body.RotateLocalTo(Rotations.Yaw(Turn), .6f).Ease(Ease.InOutSine));

    /// <summary>The bay swells for a moment: its car has just been won.</summary>
    public void Flash() => new Sequence(Button).Unscaled().Link(Button.Node)
        .Append(Button.ScaleTo(1.08f, .325f).FromAtStart(Vector3.One).Ease(Ease.OutSine)).Append(Button.ScaleTo(1, .455f).Ease(Ease.OutSine));
}
