using System.Numerics;

namespace Events;

/// <summary>Clem, the miner.</summary>
sealed class Miner : Component
{
    public static readonly PersonLook Look = new("Clem")
    {
        Skin = SkinTone.Peach, Head = new(1.06f, .05f), Eyes = Color.Hex(0x4A80C8), Mood = Mood.Grin, Marks = FaceMarks.BushyBrows,
        HairColor = 0xB8612A, Hat = Hat.HardHat, HatColor = 0xFFC62E, Extras = [Extra.Beard],
        Outfit = Outfit.Overalls, Top = 0xE8392F, Accent = 0x2E66C8, Shoes = 0x6A3E24,
    };

    /// <summary>How deep he stands in the picture: before a ladder, and in a room.</summary>
    const float OnLadder = -1.16f, InRoom = .05f;

    readonly Animator _animator = new(MinerMoves.Controller);
    readonly FaceEmotionController _face = new();

    public static Miner Make()
    {
        var miner = new Miner();
        var node = new Node("miner") { miner._animator, new Figure(Look, fine: true).Build(), miner._face, new BlinkController(), new MinerTools(), miner };
        node.Transform.LocalScale = new(Physique.Scale);
        return miner;
    }

    /// <summary>His tool hits the stone.</summary>
    public event Action? Hit;

    /// <summary>The name of his current move.</summary>
    public string Move
    {
        get;
        set
        {
            if (field != value)
                _animator.SetTrigger(field = value);
        }
    } = MinerMoves.Rest;

    public Emotion Feeling { set => _face.SetEmotion(value.Id); }

    protected override void OnCreate()
    {
        _animator.Reached += name =>
        {
            if (name == MinerMoves.Hit)
                Hit?.Invoke();
        };
        _face.SetEmotionImmediate(Look.Mood.Id);
    }

    /// <summary>Puts him to his work. To the left he is mirrored, so that his face is always seen.</summary>
    public void Stand(WorkPlace place)
    {
        (Transform.LocalPosition, Transform.LocalRotation) = (place.Place, Rotations.Yaw(place.Turn));
        Transform.LocalScale = new Vector3(place.Turn < 0 ? -1 : 1, 1, 1) * Physique.Scale;
        Move = place.Blow;
    }

    /// <summary>Adds a walk along the floor. He looks where he goes.</summary>
    public void AddWalk(Sequence motion, ref Vector3 from, Vector3 to)
    {
        var way = to - from;
        if (way.Length() < .01f)
            return;
        Add(motion, MinerMoves.Walk, float.RadiansToDegrees(MathF.Atan2(way.X, -way.Z)), to, way.Length() / MinerMoves.WalkingSpeed);
        from = to;
    }

    /// <summary>Adds a climb: to a ladder, along it, and away from it.</summary>
    public void AddClimb(Sequence motion, ref Vector3 from, float x, float floor)
    {
        AddWalk(motion, ref from, new(x, from.Y, OnLadder));
        from.Y = floor;
        Add(motion, MinerMoves.Climb, 0, from, MineGrid.Size / MinerMoves.ClimbingSpeed);
        AddWalk(motion, ref from, new(x, floor, InRoom));
    }

    void Add(Sequence motion, string move, float turn, Vector3 to, float seconds) => motion
        .Call(() => (Move, Transform.LocalScale) = (move, new(Physique.Scale)))
        .Append(this.MoveLocalTo(to, seconds))
        .Join(Transform.RotateLocalTo(Rotations.Yaw(turn), Math.Min(seconds, .18f)));
}
