using System.Numerics;

namespace Game;

/// <summary>Somebody on the dialogue screen, from hat to knees: large and bright while speaking, a step back in the shade while listening.</summary>
public sealed class CharacterView : Component
{
    public enum Role { Absent, Listener, Speaker }

    const float Width = 1240, Height = 1520, UnitsPerMetre = 750, Knees = .15f;

    /// <summary>From the middle of a lying window to a speaker: the bubble has room between two.</summary>
    const float Beside = 800;

    /// <summary>Between the middles of three people, and the same in a window that lies.</summary>
    const float Apart = 465, LyingApart = 640;

    const double EmojiInterval = 5;
    static readonly Color Shade = Color.Hex(0x9696C4), Dimmed = Color.Hex(0xD2D2EA);

    readonly ModelView _view;
    readonly PersonLook _look;
    readonly Node _props = Node.Ui("props");

    /// <summary>-1 for somebody on the left, 1 on the right, 0 between two others.</summary>
    readonly int _side;

    /// <summary>With three, nobody steps forward to speak.</summary>
    readonly bool _isOneOfThree;
    Role _role;
    Tween? _step;

    CharacterView(PlayerDialogueConfig speaker, bool isOneOfThree)
    {
        (_look, _isOneOfThree) = (speaker.Appearance, isOneOfThree);
        _side = speaker.Align switch { DialogueAlign.Left => -1, DialogueAlign.Right => 1, _ => 0 };
        var person = People.MakeCloseUp(_look);
        person.Transform.LocalRotation = Rotations.Yaw(180 + _side * 14);
        if (speaker.Place is { } place)
            person.Add(new Node(place.Name) { new MeshRenderer { Mesh = place.Mesh, Material = SignPainter.Material } });
        _view = new(person)
        {
            Lighting = Lighting.Portrait, Middle = new(0, Knees + Height / UnitsPerMetre / 2, 0), Width = Width / UnitsPerMetre, Pitch = 2, FieldOfView = 20,
            Color = Color.Clear,
        };
        // Between two gestures, the hands are on the hips.
        person.Require<Animator>().SetInt("IdleRandom", 1);
    }

    public static CharacterView Of(PlayerDialogueConfig speaker, bool isOneOfThree = false)
    {
        var character = new CharacterView(speaker, isOneOfThree);
        var node = Node.Ui($"{speaker.DialoguePlayerType}").Sized(Width, Height).At(Corner.Bottom, character._side * Width / 2);
        node.ActiveSelf = false;
        node.Add(character._view);
        node.Add(character);
        return character.With(character._props.At(Corner.Center));
    }

    public void Take(Role role)
    {
        if (role != Role.Speaker)
            Finish();
        _props.DestroyChildren();
        if (role == _role)
            return;
        _role = role;
        Node.ActiveSelf = true;
        if (role == Role.Speaker)
            Node.MoveToFront();
        TakePlace();
    }

    /// <summary>Steps to where the role belongs in a window of this shape.</summary>
    public void TakePlace()
    {
        var apart = Lying.IsNow ? LyingApart : Apart;
        var (aside, size, color, time) = _role switch
        {
            Role.Speaker => (_isOneOfThree ? apart : Lying.IsNow ? Beside : 195f, _isOneOfThree ? .81f : 1, Color.White, .4f),
            Role.Listener when _isOneOfThree => (apart, .78f, Dimmed, .3f),
            Role.Listener => (Lying.IsNow ? Beside : 400f, .88f, Shade, .3f),
            _ => (Width / 2, .88f, Shade with { A = 0 }, .2f),
        };
        _step?.Kill();
        _step = new Sequence().Link(Node)
            .Append(this.SlideXTo(_side * aside, time).Ease(Ease.OutCubic))
            .Join(this.ScaleTo(size, time).Ease(Ease.OutBack))
            .Join(_view.TintTo(color, .2f))
            .OnComplete(() => Node.ActiveSelf = _role != Role.Absent);
    }

    public void Wear(Emotion? mood) => _view.Model.Require<FaceEmotionController>().SetEmotion((mood ?? _look.Mood).Id);

    public void Pose(Emotion? mood, PlayerDialogueAnimation pose)
    {
        Wear(mood);
        Move(pose);
    }

    public void Begin(DialogueLine line)
    {
        Pose(line.Mood, line.Animation);
        _view.Model.Require<SpeakController>().IsSpeaking = true;
        if (line.Emoji is { } emoji)
            ShowEmoji(emoji);
        if (line.Object is { } thing)
            ShowObject(thing);
    }

    /// <summary>The line is said: the mouth stops, and the face keeps its mood.</summary>
    public void Finish() => _view.Model.Require<SpeakController>().IsSpeaking = false;

    void Move(PlayerDialogueAnimation pose)
    {
        var animator = _view.Model.Require<Animator>();
        animator.ResetAllTriggers();
        animator.SetTrigger($"{pose}");
    }

    void ShowEmoji(Sprite face)
    {
        // A hat leaves it no room above the head. Beside a bare one, it would cover what stands between the speakers.
        var emoji = Prop(face, 200, _look.Hat is null ? -60 : 250, 700);
        _ = new Sequence().Link(emoji).Forever()
            .Append(emoji.ScaleTo(1, .35f).Ease(Ease.OutBack))
            .Append(emoji.PunchRotation(new(0, 0, 14), 1.2f, 5))
            .Insert(EmojiInterval - 1.5, emoji.ScaleTo(0, .25f).Ease(Ease.InBack))
            .Interval(1.25);
    }

    void ShowObject(Sprite picture)
    {
        var thing = Prop(picture, 360, 400, -150);
        thing.Children[0].Stirring(new Drift(Angle: 4, Y: 20));
        _ = thing.ScaleTo(1, .5f).Ease(Ease.OutBack).Link(thing);
    }

    /// <summary>A picture beside the head, on the side towards the middle of the screen and too small to be seen yet.</summary>
    Node Prop(Sprite picture, float size, float aside, float up)
    {
        var prop = Node.Ui("prop").At(Corner.Center, -_side * aside, up).With(new Kit().Icon(picture, size));
        prop.Transform.LocalScale = Vector3.Zero;
        _props.Add(prop);
        return prop;
    }
}
