namespace Game;

public enum MilestoneState { None, Locked, Available, Completed }

/// <summary>A reward on the way along a bar.</summary>
public sealed class Milestone : Button
{
    Image _aura, _disc, _picture, _done;
    Badge _badge;
    UIObjectAnimator _calling;
    IReadOnlyList<IRewardVisualSource> _looks;
    TipController _tips;

    /// <summary>None on a milestone that only marks the way.</summary>
    public Reward? Reward { get; private init; }

    /// <summary>Where the reward flies from.</summary>
    public Node StartPoint => _picture;

    public MilestoneState State
    {
        get;
        set
        {
            if (field == value)
                return;
            var isNews = field != MilestoneState.None && IsRunning;
            field = value;
            var (isWaiting, isDone) = (value == MilestoneState.Available, value == MilestoneState.Completed);
            _disc.Sprite = Surfaces.Disc(isDone ? new(0xC4F0A4, 0x7CC866) : isWaiting ? new(0xFFF8C8, 0xFFD25C) : Tones.Cream,
                Rect.Width, ring: Rect.Width * .05f);
            _aura.Node.ActiveSelf = _badge.Node.ActiveSelf = _calling.Enabled = isWaiting;
            (_done.Node.ActiveSelf, _picture.Alpha) = (isDone, isDone ? .45f : 1);
            if (isNews)
                Swell(isDone ? _done : _disc, isDone ? .5f : .1f);
        }
    }

    internal static Milestone Create(Kit kit, Reward? reward, float size)
    {
        var milestone = new Milestone
        {
            Reward = reward,
            _aura = kit.Icon(Surfaces.Aura(0xFFF3B0, size / 2), size),
            _disc = kit.Icon(Icon.Gift, size),
            _picture = kit.Icon(Icon.Flag, size * .84f),
            _done = kit.DoneMark(size * .52f),
            _badge = kit.Badge("!", size * .42f),
            _calling = new(new Wobble(Interval: 1.2f)),
        };
        milestone._picture.Node.Add(milestone._calling);
        var node = Node.Ui("milestone").Sized(size, size);
        node.Add(new Image { Color = Color.Clear });
        node.Add(milestone);
        milestone.ShrinkWhilePressed(milestone._disc, .92f);
        return milestone.With(milestone._aura, milestone._disc.With(milestone._picture), milestone._done, milestone._badge);
    }

    void Construct(IEnumerable<IRewardVisualSource> looks, TipController tips)
    {
        (_looks, _tips) = ([.. looks], tips);
        if (Reward is not null)
            _picture.Sprite = RewardLooks.Of(Reward).Icon;
    }

    /// <summary>Tells what the reward is: what a chest may hold, or how much there is of something.</summary>
    public void Explain()
    {
        if (Reward is null || _looks.Any(source => source.TryShowPreview(Reward)))
            return;
        var look = RewardLooks.Of(Reward);
        _tips.ShowTip($"<size=130%>{look.GetAmountText(Reward)}</size>\n{look.Name.LocalizedOrTerm()}", Rect, TipDirection.Down);
    }

    static void Swell(Image part, float by)
    {
        part.Transform.KillTweens(completes: true);
        part.PunchScale(by, .3f, vibrato: 0).Unscaled();
    }
}
