using R3;

namespace Events;

/// <summary>
/// The picture of Victor's garden, and the show that plays there. It knows no rules: the caller decides what happens, and says what to show. Each act
/// can be awaited, cancelled with its token, or skipped.
/// </summary>
public sealed partial class Backyard : Component
{
    readonly FlowerBed _bed = new();
    readonly RoseBed _roses = new();
    readonly Node _stage = new("backyard");
    readonly ModelView _ground;
    readonly Limelight _limelight = Make("limelight", new Limelight()).Fill();
    readonly GardenSight _sight;
    readonly Neighbour _victor, _vivian;
    readonly WantedPanel _wanted = Make("wanted", new WantedPanel(), 0, 0);
    readonly Remark _remark = Make("remark", new Remark(), 0, 0);
    readonly CellTaps _cells;
    readonly Button _chestTap = new Kit().TapArea();
    MAudio _audio;
    SavingsChest _chest;

    public Backyard()
    {
        _stage.Add(Garden.Make(), new Node("bed") { _bed }, new Node("roses") { _roses });
        _chest = SavingsChest.On(_stage, ChestModel.Wooden);
        _victor = Neighbour.On(_stage, Cast.Crane with { Mood = Mood.Worried }, new(-1.72f, 0, -3.1f), 172, 1.34f, idle: 4);
        _vivian = Neighbour.On(_stage, Cast.Vivian with { Mood = Mood.Smirk }, new(1.78f, 0, -3.1f), 192, 1.36f, idle: 1);
        _ground = Make("garden", new ModelView(_stage) { Lighting = Garden.Sunday, Detail = 1, IsLively = true }).Fill();
        _sight = new([_ground, _limelight.View]);
        _cells = Make("cells", new CellTaps(_bed, _sight)).Fill();
        _bed.Struck += after => Sound(after == Turf.Dug ? AudioEvent.CellDestruction : AudioEvent.StrongCellCorruption);
    }

    /// <summary>Builds the garden, its owners, and what lies in a field.</summary>
    public static object Rehearse(BackyardField field) => new object[]
    {
        Garden.Make(), FlowerBed.Rehearse(field), RoseBed.Rehearse(), People.MakeCloseUp(Cast.Crane), People.MakeCloseUp(Cast.Vivian),
        Savings.All.Select(saved => (saved.Chest.Open, saved.Chest.Lid, saved.Chest.Closed)).ToArray(),
    };

    /// <summary>The player has tapped a cell.</summary>
    public Observable<Cell> Tapped => _cells.Tapped;

    /// <summary>The player has tapped the chest.</summary>
    public Observable<Unit> ChestTapped => _chestTap.Clicks;

    /// <summary>Where the last find hung in the air. Rewards can fly from there.</summary>
    public Node Found => _limelight.Spot;

    /// <summary>The field as it is when all acts have ended.</summary>
    public BackyardField Field => _bed.Field;

    /// <summary>How much of the lower edge the page's foot covers, in canvas units, and how much larger things are than in a portrait window.</summary>
    public (float Foot, float Near) Frame
    {
        get;
        set
        {
            field = value;
            if (IsRunning)
                OnRectSizeChanged();
        }
    } = (596, 1);

    /// <summary>The button of a cell, for lessons and for the robot.</summary>
    public Button this[Cell cell] => _cells[cell];

    /// <summary>Where an arrow points at a cell.</summary>
    public Node MiddleOf(Cell cell) => _cells.MiddleOf(cell);

    bool HasChest { get; set => field = _chestTap.Interactable = value; } = true;

    void Construct(MAudio audio) => _audio = audio;

    /// <summary>Shows the garden at once, without an act.</summary>
    /// <param name="chest">Null for a bed without a chest.</param>
    /// <param name="wanted">What the chest asks for, from left to right.</param>
    public void Show(BackyardField field, ChestModel? chest, IReadOnlyList<Relic> wanted, IReadOnlyList<Relic> found)
    {
        Skip();
        _vivian.Node.ActiveSelf = true;
        _vivian.GoHome();
        _victor.GoHome();
        _roses.Clear();
        _bed.Show(field);
        Replace(chest);
        _wanted.Show(wanted, found);
        _cells.Lay();
    }

    /// <summary>The owners who are large on the screen aren't seen in the garden.</summary>
    public void HideDoubles(IReadOnlyCollection<PlayerDialogueConfig> speakers)
    {
        foreach (var owner in new[] { _victor, _vivian }.Where(owner => owner.Exists()))
        {
            var isSeen = speakers.All(speaker => speaker.Appearance.Name != owner.Node.Name);
            if (isSeen == owner.Node.ActiveSelf)
                continue;
            owner.Node.ActiveSelf = isSeen;
            // Whoever was out of sight has forgotten how he stood.
            if (isSeen)
                owner.GoHome();
        }
    }

    protected override void OnCreate()
    {
        var sky = new Kit().Surface(RoadSurfaces.Sky).Fill();
        foreach (var (x, y, size) in new[] { (-420f, 330f, 1.1f), (360, 520, .8f), (140, 210, 1), (-1500, 400, 1.2f), (1500, 280, 1) })
            sky.With(new Kit().Icon(RoadSurfaces.Cloud).Sized(260 * size, 120 * size).At(Corner.Top, Corner.Center, x, -y).Stirring(new Drift(Phase: x)));
        Node.Add(sky.Node, _ground.Node, _cells.Node, _chestTap.Node, _limelight.Node, _wanted.At(Corner.Center).Node, _limelight.View.Node, _remark.At(Corner.Center).Node);
        _cells.Lay();
    }

    protected override void OnEnable() => OnRectSizeChanged();

    protected override void OnRectSizeChanged()
    {
        _sight.Fit(Rect.Size, Frame.Foot, Frame.Near);
        Arrange();
    }

    /// <summary>Nobody sees the acts of a closed page.</summary>
    protected override void OnDisable() => Skip();

    protected override void OnDestroy() => _acts.Dispose();

    void Sound(AudioEvent what) => _audio.PlaySound(what);

    void Replace(ChestModel? chest)
    {
        _chest.Node.Destroy();
        _chest = SavingsChest.On(_stage, chest ?? ChestModel.Wooden);
        _chest.Rest(isOpen: false);
        _chest.Node.ActiveSelf = HasChest = chest is not null;
    }

    /// <summary>Puts buttons and signs over the places to which they belong.</summary>
    void Arrange()
    {
        if (Rect.Width <= 0)
            return;
        _cells.Arrange();
        var lid = _sight.Seen(new(0, 1.2f, -3.3f));
        var foot = _sight.Seen(SavingsChest.Place);
        _chestTap.Sized((lid.Y - foot.Y) * 1.4f, lid.Y - foot.Y).At(Corner.Center, foot.X, (lid.Y + foot.Y) / 2);
        _wanted.At(Corner.Center, lid.X, lid.Y + 92 * Frame.Near);
        _wanted.Rect.LocalScale = _remark.Rect.LocalScale = new(Frame.Near);
    }
}
