using System.Numerics;

namespace Events;

/// <summary>The winners' stand beside the road on a race day: the first three on their blocks, and a cheering crowd.</summary>
sealed class Podium : Component
{
    /// <summary>Canvas units of a metre.</summary>
    const float Metre = 162.4f;

    /// <summary>How much larger people are in a landscape window, where the picture is as high as the window: as much as leaves room for all three.</summary>
    public static float NearnessLying => Math.Min(1.5f, (Lying.Width - Kit.PageWidth) / 1060);

    /// <summary>The distance from the camera to the winners, and the height of the picture's lower edge.</summary>
    const float Distance = 34, Floor = -.27f;

    const float WinnerScale = 1.3f;

    public static readonly Lighting Noon = Lighting.Display with
    {
        ToSun = new(-.55f, .75f, 1), Sun = new Vector3(1, .9f, .74f) * 3, HazeAmount = 0, Rim = .9f, ContactShadows = false, Surfaces = new(.9f),
    };

    /// <summary>How each of the three cheers.</summary>
    static readonly (string Move, string Choice, int Chosen, float Turn)[] Joys = [("Spectate", "SpectateRandom", 1, 180), ("Dance", "DanceRandom", 1, 172), ("Spectate", "SpectateRandom", 0, 188)];

    readonly ModelView _view;
    readonly Node _winners = new("winners");
    readonly Node[] _crowd = [.. Enumerable.Range(0, 3).Select(StandModel.Crowd)];

    readonly Node _banner = StandModel.Banner();

    public Podium()
    {
        var stage = new Node("race day") { StandModel.Seats(), _banner, _winners };
        stage.Add(_crowd);
        _view = new(stage) { Pitch = -2, Detail = 1, Lighting = Noon };
    }

    /// <summary>Shows the first three. Without winners, the blocks are empty.</summary>
    public void Show(IReadOnlyList<PersonLook> winners)
    {
        _winners.DestroyChildren();
        for (var place = 0; place < StandModel.Blocks.Count; place++)
            _winners.Add(StandModel.Block(place));
        foreach (var (place, look) in winners.Take(Joys.Length).Index())
        {
            var (move, choice, chosen, turn) = Joys[place];
            var winner = People.MakeCloseUp(look);
            var (x, height, _) = StandModel.Blocks[place];
            winner.Transform.SetPose(new(x, height, .2f), Rotations.Yaw(turn));
            winner.Transform.LocalScale = new(WinnerScale);
            _winners.Add(winner);
            winner.Require<FaceEmotionController>().SetEmotionImmediate(place == 1 ? Mood.Grin.Id : Mood.Happy.Id);
            var animator = winner.Require<Animator>();
            animator.SetInt(choice, chosen);
            animator.SetTrigger(move);
        }
    }

    public void Cheer() => _crowd.Cheer();

    protected override void OnCreate() => Node.Add(_view);
    protected override void OnEnable() => OnRectSizeChanged();

    protected override void OnRectSizeChanged()
    {
        _banner.ActiveSelf = Lying.IsNow;
        var size = Rect.Size / (Lying.IsNow ? Metre * NearnessLying : Metre);
        _view.Open(size, Distance);
        _view.Middle = new(0, Floor + size.Y / 2, 0);
    }
}
