namespace Events;

/// <summary>The invitation to an event, in its own colours.</summary>
/// <param name="World">Shows its landmark from close by, above the sheet, as wide as a phone's window; wider windows see more. Null: there is a photograph instead.</param>
/// <param name="Sky">The colours behind the world.</param>
/// <param name="Sheet">The colours of the sheet with the prizes.</param>
/// <param name="Dark">The outline of the title.</param>
/// <param name="Line">One sentence that explains the event.</param>
public sealed record EventPoster(Func<ModelView>? World, Tones Sky, Tones Sheet, uint Dark, string Title, string Line, string Enter)
{
    /// <summary>The name of a landmark's node with its sign. It is hidden where the event's title or button says the same.</summary>
    public const string NameBoard = "name board";

    readonly string _photo = "";

    /// <param name="photo">A picture of a world that takes long to build, below assets/pictures.</param>
    public EventPoster(string photo, Tones sky, Tones sheet, uint dark, string title, string line, string enter) : this((Func<ModelView>?)null, sky, sheet, dark, title, line, enter) =>
        _photo = photo;

    /// <summary>The words on the boards in the photograph, which are empty there.</summary>
    public IReadOnlyList<PhotoWord> Words { get; init; } = [];

    /// <summary>Where the world is cut to fit a wide window: the share that is cut off above; the rest is cut off below.</summary>
    public float Above { get; init; }

    /// <summary>The same for a low billboard, which has no room for sky.</summary>
    public float AboveLow { get; init; } = .65f;

    /// <summary>The same for the flat billboard over the event's prizes, which shows the least of all.</summary>
    public float AboveFlat { get => field > 0 ? field : Math.Max(.08f, Above); init; }

    /// <summary>People in front of the world: the event's host, or whoever comes out of it.</summary>
    public IReadOnlyList<Node> People { get; init; } = [];

    /// <summary>What is new, above the title. Only events with a level of their own are detours.</summary>
    public string News { get; init; } = "new_mark";

    public string PrizesTitle { get; init; } = "announce_prizes";
    public IReadOnlyList<Node> Prizes { get; init; } = [];

    /// <summary>The best prizes, each kind once, and a tile that opens the list of all.</summary>
    /// <param name="title">The event's name.</param>
    public static IReadOnlyList<Node> Best(Kit kit, string title, IEnumerable<Reward> rewards)
    {
        const int most = 5;
        var all = rewards.Where(reward => !reward.Type.IsMoney).ToArray();
        return MorePrizes.After(kit, title, [.. all.AsCards().ByRarity().DistinctBy(reward => RewardLooks.Of(reward).Icon).Take(most)], [.. all.Summed().AsCards().ByRarity()], 178);
    }

    /// <summary>Each kind of chest once. A tap tells what is in it.</summary>
    public static IReadOnlyList<Node> Chests(Kit kit, IEnumerable<LootBoxType> chests) =>
        [.. chests.Distinct().Select(chest => kit.Icon(chest.GetBoxData().Look.Icon, 210).Telling(chest.AsReward(RewardSource.None)).Node)];

    /// <summary>The world, as much of it as fits.</summary>
    public Node View(Kit kit) => World is null ? kit.CoverPicture(_photo, Words) : kit.Surface(Surfaces.Plate(Sky, 1)).Fill().With(Kit.Make("view", new EventWorld(World())).Fill());
}

/// <summary>Shows the same height of a world in every window.</summary>
sealed class EventWorld(ModelView view) : Component
{
    /// <summary>The narrowest view, as width by height.</summary>
    public const float Narrow = .78f;

    readonly float _height = view.Width / Narrow;

    protected override void OnCreate()
    {
        Node.Add(view);
        if (view.Lighting is { Lamps: not [] })
            Node.Add(new LampsOnStage(view));
    }

    protected override void OnEnable() => OnRectSizeChanged();
    protected override void OnRectSizeChanged() => view.Width = _height * Math.Max(Narrow, Rect.Width / Math.Max(1, Rect.Height));
}

/// <summary>A poster on the whole screen: the title drops in, and the sheet rises.</summary>
sealed class PosterFrame : WindowFrame
{
    const float Away = 900;

    readonly Group _whole = new();
    Node _title, _sheet;
    float _titleRest;

    public static PosterFrame Make(Node whole, Node title, Node sheet, KitButton close)
    {
        var frame = Kit.Make("poster", new PosterFrame { CloseButton = close, _title = title, _sheet = sheet, _titleRest = title.Rect.AnchoredPosition.Y }).Fill();
        frame.Node.Add(frame._whole);
        return frame.With(whole);
    }

    internal override void Rest()
    {
        Runtime.Current.Tweens.Kill(this);
        (_whole.Alpha, _sheet.Rect.AnchoredPosition, _title.Rect.AnchoredPosition) = (1, default, new(0, _titleRest));
    }

    internal override Tween Open()
    {
        Rest();
        return new Sequence(this).Unscaled()
            .Join(_whole.FadeTo(1, .16f).From(0))
            .Join(_sheet.Rect.SlideYTo(0, .45f).From(-Away).Ease(Ease.OutCubic))
            .Insert(.25, _title.Rect.SlideYTo(_titleRest, .4f).From(_titleRest + Away).Ease(Ease.OutBack));
    }

    internal override Tween Close()
    {
        Rest();
        return new Sequence(this).Unscaled().Join(_whole.FadeTo(0, .16f));
    }
}
