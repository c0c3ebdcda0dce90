namespace Events;

partial class FestivalPage
{
    /// <summary>The width of the ladder: that of a portrait window. In a narrow landscape window, it is drawn smaller.</summary>
    const float Column = 1320;

    const float LineX = 88, LineWidth = 24, BarWidth = 1240;

    readonly List<StepRow> _rows = [];

    /// <summary>What the bar shows: the steps that are full, and a part of the next one. Null until a visit begins.</summary>
    float? _progress;

    GameFrame _frame;
    Node _place, _air, _ladder, _content, _sending;
    ParticleSystem _sparks;
    FestivalStage? _stage;
    Image _edge, _star, _thing;
    Label _title, _number;
    Bar _bar;
    Tabs _tabs;
    ScrollView _list;
    KitButton _feed;
    Amount _coins;
    BottomTab _shop, _rules;
    GameFoot _foot;

    /// <summary>The plan of this page's festival, known before <see cref="Lay"/> is called.</summary>
    public abstract FestivalPlan Plan { get; }

    protected override Node Build(Kit kit)
    {
        var (look, coin, close) = (Plan.Look, RewardLooks.Of(Plan.Coin).Icon, kit.CloseButton().At(Corner.TopRight, -29, -22));
        _edge = kit.Surface().With(
            _bar = kit.Bar(new(0xFFD84A, 0xFF5A1E), width: 900, height: 74).At(Corner.Center, 30, 4),
            _star = kit.Icon(Icon.Star, 150).At(Corner.Center, -532, 8).With(_number = kit.Value("", Letters.OnGold(66)).Sized(90, 80).At(Corner.Center, 0, -6)),
            _thing = kit.Icon(coin, 118).At(Corner.Center, 530, 6));
        _sparks = kit.Effect(Glints.Burst());
        _list = kit.List(25, _content = Node.Ui("steps"));
        _tabs = kit.Tabs($"{look.Name}_page_1", $"{look.Name}_page_2", $"{look.Name}_page_3");
        _ladder = Node.Ui("ladder").With(kit.Surface(look.Rows.Table).Fill(), _list, _tabs.Node.Sized(1240, 99));
        (_shop, _rules) = (kit.BottomTab(Icon.Shop, "festival_shop"), kit.BottomTab(Icon.Question, "festival_rules"));
        // Beside the button, coins that wait to fly don't hide how many are left.
        _feed = kit.Button(Look.Orange, $"{look.Name}_feed", _coins = kit.Amount(coin, "")).With(
            _sending = Node.Ui("sending").Sized(0, 0).At(Corner.Top, Corner.Center, 0, 150).Lies(sending => sending.At(Corner.Right, Corner.Center, 150, 0)));
        var front = Node.Ui("front").With(
            _ladder, _edge, _foot = Make("foot", new GameFoot(kit, _shop, _feed, _rules)).Fill(),
            _title = kit.Text($"{look.Name}_title", Letters.Title(96, look.Dark)).Sized(780, 120), Time = kit.Timer(size: 44), close);
        return (_frame = kit.GameFrame(look.Name, close, front, shape => _foot.Arrange(shape, Stand, Lie),
            _place = Node.Ui("place").Fill(), _air = Node.Ui("air").Fill().With(_sparks.At(Corner.Center)), front, kit.VisitingPurse())).Node;
    }

    void Stand(PageShape shape)
    {
        // The gap is for the badges of the tabs.
        const float edge = 120, gap = 20, tabs = 99, time = 440;
        var fair = Math.Clamp(shape.Size.Y - 1350, 330, 752);
        // The stage goes on behind the edge, which has round corners.
        _place.Fill(new(0, 0, 0, shape.Size.Y - fair - edge));
        _air.Fill(new(0, 0, 0, shape.Size.Y - fair));
        _stage?.Fit(1, edge + 10);
        _edge.Sprite = Surfaces.Dock(true);
        _edge.Sized(shape.Size.X, edge).At(Corner.Top, 0, -fair);
        Stretch(BarWidth);
        _ladder.Fill(new(0, fair + edge, 0, 0)).Rect.LocalScale = new(1);
        _tabs.Node.At(Corner.Top, 0, -gap);
        _list.Fill(new(0, gap + tabs, 0, 230));
        // In some languages, the time takes a third of a narrow window.
        var title = Math.Min(780, shape.Size.X - time - 220);
        _title.Sized(title, 120).At(Corner.Top, Math.Max(0, time + (title - shape.Size.X) / 2), -22);
        Time.At(Corner.TopLeft, 44, -44);
    }

    /// <summary>In a landscape window, the stage is at the left, and the ladder beside it.</summary>
    void Lie(PageShape shape)
    {
        const float thick = SideBar.Thick;
        var (fair, near) = (shape.Size.X - Lying.Words, Lying.Words / Column);
        var top = 170 / near;
        _place.Fill(new(thick * shape.Near, 0, Lying.Words * shape.Near, 0));
        _air.Fill(new(thick * shape.Near, 0, Lying.Words * shape.Near, 0));
        _stage?.Fit(shape.Near * Math.Clamp((fair - thick) / Column, .6f, 1.3f), 230 * shape.Near);
        _edge.Sprite = Surfaces.Panel(Tones.Navy, 60);
        var room = Math.Min(fair - thick - 40, BarWidth);
        Stretch(room);
        _edge.Sized(room, 120).At(Corner.BottomLeft, Corner.Bottom, thick + (fair - thick) / 2, 40);
        _ladder.Sized(Column, shape.Size.Y / near).At(Corner.Right).Rect.LocalScale = new(near);
        _tabs.Node.At(Corner.Top, 0, -top);
        _list.Fill(new(0, top + 99, 0, 0));
        _title.Sized(Math.Min(780, room), 120).At(Corner.TopLeft, Corner.Top, thick + (fair - thick) / 2, -14);
        Time.At(Corner.TopRight, -190, -44);
    }

    /// <summary>Fits the bar to a width, with the star at one end and the festival's coin at the other.</summary>
    void Stretch(float width)
    {
        _bar.Rect.Width = width - 340;
        _star.At(Corner.Center, 88 - width / 2, 8);
        _thing.At(Corner.Center, width / 2 - 90, 6);
    }

    /// <summary>Fills the list with the steps of the open page, and the bar with the progress to the next step.</summary>
    void ShowSteps()
    {
        const float gap = 25;
        var (kit, look, track) = (new Kit(), _festival.Plan.Look.Rows, _festival.Track);
        // The figures on parade cars are taller than their rows.
        var top = look.HeadWidth > 0 ? 110f : 30;
        foreach (var row in _rows)
            row.Taken -= _taken.OnNext;
        _rows.Clear();
        _content.DestroyChildren();
        var (steps, y) = (Enumerable.Range(StepPages.First(_festival, _tabs.Open), StepPages.Steps).Where(step => step < track.Steps.Count), top);
        foreach (var step in look.Rises ? steps.Reverse() : steps)
        {
            var row = new StepRow(kit, _festival, step);
            row.Taken += _taken.OnNext;
            _rows.Add(row);
            var line = kit.Surface(look.Line(row.State != TrackPlaceState.Closed)).Sized(LineWidth, row.Height + gap);
            _content.With(line.At(Corner.TopLeft, LineX, -y), Make("step", row, Column, row.Height).At(Corner.TopLeft, 0, -y));
            y += row.Height + gap;
        }
        // The round marks of the steps are drawn over the line, so they come last.
        foreach (var row in _rows)
            row.Node.SiblingIndex = _content.Children.Count - 1;
        _content.Sized(Column, y + top);
        foreach (var page in Enumerable.Range(0, StepPages.Count))
            _tabs.BadgeOf(page).Count = _festival.FreeSteps.Count(step => StepPages.Of(step) == page);
        ShowNext(track);
    }

    void ShowNext(RewardTrack track)
    {
        var next = Math.Min(track.Reached, track.Steps.Count - 1);
        var from = next > 0 ? track.Steps[next - 1].From : 0;
        _number.Text = $"{next + 1}";
        // After the last step, nothing is missing.
        _star.Node.Require<Button>().Interactable = track.Reached < track.Steps.Count;
        if (_festival.Rest > TimeSpan.Zero)
            (_bar.Value, _bar.Text) = (1, "festival_rest".Localized(_festival.Rest.FormatTimeEV4Max2()));
        else
            _bar.Set(track.Score - from, track.Steps[next].From - from);
        Run(next + (_festival.Rest > TimeSpan.Zero ? 0 : _bar.Value));
    }

    /// <summary>Lets the bar run to where it has just been set, and through the end of each step on its way.</summary>
    /// <param name="progress">The steps that the player has reached, and a part of the next one.</param>
    void Run(float progress)
    {
        var end = _bar.Value;
        _bar.KillTweens();
        if (_progress is { } shown && shown < progress)
        {
            _bar.Value = shown % 1;
            Tween.Between(shown, progress, .2f, at =>
            {
                _progress = at;
                _bar.Value = at < progress ? at % 1 : end;
            }, _bar).Ease(Ease.Linear).Unscaled();
        }
        else
            _progress = progress;
    }
}
