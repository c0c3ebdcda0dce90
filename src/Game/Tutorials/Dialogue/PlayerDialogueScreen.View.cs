namespace Game;

partial class PlayerDialogueScreen
{
    const float BubbleMiddle = 438, BarHeight = 300, PlateAside = 378, TailAside = 70, LyingPlateAside = 120, LyingTailAside = 440, DotStep = 48;
    const uint Dusk = 0x0E1230;

    readonly Dictionary<PlayerDialogueConfig, CharacterView> _speakers = [];
    readonly Group _vignette = new(), _ground = new(), _speech = new();
    Button _back;
    Node _content, _stage, _dots, _feet;
    Image _bubble, _tail, _more;
    NamePlate _plate;
    Label _text;
    Tween? _entrance;
    bool _isRightSpeaking;

    protected override Node Build(Kit kit)
    {
        var dusk = Node.Ui("dusk").Sized(9000, 600).At(Corner.Bottom, Corner.Center, 0, BarHeight + 300);
        dusk.Add(new Image(Surfaces.Fade(Dusk)) { TakesTaps = false });
        dusk.Transform.LocalScale = new(1, -1, 1);
        var bar = Node.Ui("bar").Sized(9000, BarHeight).At(Corner.Bottom);
        bar.Add(new Image { Color = Color.Hex(Dusk), TakesTaps = false });
        var vignette = Node.Ui("vignette").Fill().With(dusk, bar, _dots = Node.Ui("dots").At(Corner.TopLeft, Corner.Center, 76, -86));
        vignette.Add(_vignette);

        _text = kit.Value("");
        _bubble = kit.Bubble(_text).At(Corner.Bottom, Corner.Center, 0, BubbleMiddle).With(
            _tail = kit.Surface(Surfaces.BubbleTail()).Sized(140, 120).At(Corner.Top, Corner.Bottom),
            _plate = kit.NamePlate().At(Corner.Top, Corner.Center),
            _more = kit.Surface(Surfaces.MoreMark()).Sized(50, 34).At(Corner.BottomRight, Corner.Center, -68, 50).Stirring(new Nudge(new(0, -10))));
        _feet = Node.Ui("feet").Sized(9000, 340).At(Corner.Bottom, Corner.Center, 0, BarHeight + 170);
        _feet.Add(new Image(Surfaces.Fade(Dusk)) { TakesTaps = false });
        _feet.Transform.LocalScale = new(1, -1, 1);
        _feet.Add(_ground);
        var speech = Node.Ui("speech").Fill().With(_bubble,
            kit.Text("tap_to_continue", Letters.Caption(44, 0xC4CCF0)).Sized(1100, 60).At(Corner.Bottom, Corner.Center, 0, 92));
        speech.Add(_speech);
        _speech.BlocksTaps = false;

        _stage = Node.Ui("speakers").Sized(0, 0).At(Corner.Bottom, 0, BarHeight);
        return Node.Ui("dialogue").Fill().With(_back = kit.TapArea().Fill(), vignette, _content = Node.Ui("content").Fill().With(_stage, _feet, speech));
    }

    /// <summary>Puts all speakers in their places, still out of sight.</summary>
    void Arrange()
    {
        _back.Node.ActiveSelf = Model.IsClickEnabled;
        _content.Rect.AnchoredPosition = Model.Offset;
        (_vignette.Alpha, _ground.Alpha, _speech.Alpha) = (0, 0, 0);
        var people = Model.Bystanders.Select(bystander => bystander.Who).Concat(Model.Lines.Select(line => line.Speaker)).Distinct().ToArray();
        var areThree = Array.Exists(people, who => who.Align == DialogueAlign.Middle);
        foreach (var who in people)
            _stage.Add(_speakers[who] = CharacterView.Of(who, areThree));
        foreach (var bystander in Model.Bystanders)
            _speakers[bystander.Who].Pose(bystander.Mood, bystander.Pose);
        // The dots stand on the upper bar, which only scenes have.
        if (Model is { SkipButtonHolder: not null, Lines.Count: > 1 })
            for (var i = 0; i < Model.Lines.Count; i++)
                _dots.Add(new Kit().Icon(Surfaces.Plate(Tones.White, 13), 26).At(Corner.Center, i * DotStep));
    }

    void UpdateScreen(int index)
    {
        var line = Model.Lines[index];
        (_text.Text, _text.ShownCharacters, _more.Node.ActiveSelf) = (line.Text.LocalizedOrTerm(), 0, false);
        _plate.Show(Speakers.NameOf(line.Speaker.DialoguePlayerType), PlateOf(line.Speaker.DialoguePlayerType));
        _isRightSpeaking = line.Speaker.Align == DialogueAlign.Right;
        PointAtSpeaker();
        foreach (var (i, dot) in _dots.Children.Index())
            (dot.Rect.Width, dot.Require<Image>().Color) = i == index ? (38, Color.Hex(0xFFC62E)) : (26, Color.Hex(0x56609A));

        // Whoever spoke last on the other side stays to listen.
        var listener = Model.Lines.Take(index).LastOrDefault(other => other.Speaker.Align != line.Speaker.Align)?.Speaker;
        Group(who => who == line.Speaker ? CharacterView.Role.Speaker
            : who == listener || Model.Bystanders.Any(bystander => bystander.Who == who) ? CharacterView.Role.Listener : CharacterView.Role.Absent);
    }

    protected override void OnRectSizeChanged()
    {
        PointAtSpeaker();
        foreach (var speaker in _speakers.Values)
            speaker.TakePlace();
    }

    /// <summary>In a window that lies, the speaker stands beside the bubble, not behind it.</summary>
    void PointAtSpeaker()
    {
        _feet.ActiveSelf = Lying.IsNow && Model.ShowVignette;
        var side = _isRightSpeaking ? 1 : -1;
        var (plate, tail) = Lying.IsNow ? (LyingPlateAside, LyingTailAside) : (PlateAside, TailAside);
        _plate.Rect.AnchoredPosition = new(side * plate, 0);
        (_tail.Rect.AnchoredPosition, _tail.Transform.LocalScale) = (new(side * tail, 8), new(-side, 1, 1));
    }

    void Group(Func<PlayerDialogueConfig, CharacterView.Role> roleOf)
    {
        foreach (var (who, view) in _speakers)
            view.Take(roleOf(who));
        Regrouped?.Invoke([.. _speakers.Keys.Where(who => roleOf(who) != CharacterView.Role.Absent)]);
    }

    static Look PlateOf(DialoguePlayerType speaker) => speaker switch
    {
        DialoguePlayerType.Hero => Look.Orange,
        DialoguePlayerType.BadGuy => Look.Red,
        _ => Look.Blue,
    };

    Tween Show(DialogueLine line)
    {
        _speakers[line.Speaker].Wear(line.Mood);
        _bubble.Transform.LocalScale = new(.3f);
        return Enter(new Sequence()
            .Append(_bubble.ScaleTo(1, .5f).Ease(Ease.OutBack))
            .Join(_speech.FadeTo(1, .2f))
            .Join(Focus(Model.ShowVignette ? 1 : 0, .65f)));
    }

    Tween Hide(float duration)
    {
        Group(_ => CharacterView.Role.Absent);
        return Enter(new Sequence()
            .Append(_bubble.ScaleTo(.2f, duration).Ease(Ease.InQuad))
            .Join(_speech.FadeTo(0, duration))
            .Join(Focus(0, duration)));
    }

    Tween Enter(Tween entrance)
    {
        _entrance?.Kill();
        return _entrance = entrance.Link(Node);
    }

    /// <summary>Takes the eye from the level to the speakers.</summary>
    Tween Focus(float strength, float duration) =>
        Tween.To(null, () => _vignette.Alpha, value =>
        {
            _vignette.Alpha = _ground.Alpha = value;
            _camera.WorldCamera.Blur = value * Model.Blur;
        }, strength, duration);

    void Clear()
    {
        _entrance?.Kill();
        _camera.WorldCamera.Blur = 0;
        _speakers.Clear();
        _stage.DestroyChildren();
        _dots.DestroyChildren();
    }
}
