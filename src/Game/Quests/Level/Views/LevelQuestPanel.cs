using System.Numerics;

namespace Game;

public enum LevelQuestPanelState { None, Uncompleted, Completed }

/// <summary>One quest on the main screen: what to do, how far it is, and what it brings.</summary>
public sealed partial class LevelQuestPanel : Component
{
    /// <summary>None while the panel is free.</summary>
    public Quest? Quest { get; private set; }

    public bool Bound => Quest is not null;

    public Button Button { get; private set; }

    /// <summary>Where the reward flies from.</summary>
    public Node StartPoint => _rewardIcon;

    /// <summary>It stands in its place and takes taps.</summary>
    public bool IsAtRest => Button.Node.ActiveSelf && Button.Interactable;

    public LevelQuestPanelState State
    {
        get;
        internal set
        {
            if (field == value)
                return;
            var isNews = field == LevelQuestPanelState.Uncompleted && value == LevelQuestPanelState.Completed;
            field = value;
            if (!IsAtRest)
                return;
            SwitchVisual(value);
            if (isNews && IsRunning)
                Celebrate();
        }
    }

    /// <summary>Nothing else is left to do on the level: once the quest is done, an arrow points at it.</summary>
    internal bool IsLast
    {
        get;
        set
        {
            field = value;
            if (IsAtRest)
                SwitchVisual(State);
        }
    }

    protected override void OnEnable()
    {
        Texts.LanguageChanged += Describe;
        Describe();
    }

    protected override void OnDisable() => Texts.LanguageChanged -= Describe;

    /// <summary>It stays out of sight until it is brought in.</summary>
    internal void Bind(Quest quest, bool isGuided)
    {
        (Quest, State) = (quest, LevelQuestPanelState.None);
        Describe();
        _tile.Show(quest);
        _guideMark.Node.ActiveSelf = isGuided;
        _rewardIcon.Sprite = RewardLooks.Of(quest.Reward).Icon;
        _chest.Node.ActiveSelf = quest.Definition.Chest is not null;
        _description.Fill(TextMargins(besideChest: _chest.Node.ActiveSelf));
        if (quest.Definition.Chest is { } chest)
            _chest.Sprite = RewardLooks.Of(chest).Icon;
    }

    /// <param name="multiplier">What the reward is worth against its amount.</param>
    /// <param name="hasRoom">The player can keep all of it.</param>
    internal void UpdateProgress(float multiplier, bool hasRoom)
    {
        _rewardAmount.Style = _rewardAmount.Style with { Color = Color.Hex(hasRoom ? Letters.LightBrown : Letters.Red) };
        (_bar.Value, _bar.Text) = (Quest!.Fraction, Quest.ProgressText);
        Describe();
        _rewardAmount.Text = RewardLooks.Of(Quest.Reward).GetAmountText(Quest.Reward, multiplier);
    }

    /// <summary>The quest is claimed: it goes up in sparks, and the panel is free. For a moment, further taps on it don't reach the business behind it.</summary>
    internal void Burst()
    {
        Quest = null;
        DisposeAnimations();
        _sparks.Emit(26);
        _shield.ActiveSelf = true;
        new Sequence(this).Call(1, () => _shield.ActiveSelf = false);
    }

    /// <summary>The next quest shows itself where the player looks, and then flies into the panel.</summary>
    internal void AnimateChange(Rect appearPoint)
    {
        var offset = Rect.From(appearPoint, default) - Rect.Center;
        BeginMotion(.3f);
        SwitchVisual(LevelQuestPanelState.Uncompleted);
        Button.Rect.AnchoredPosition = offset;
        new Sequence(this)
            .Insert(0, Button.ScaleTo(1, .2f).Ease(Ease.InSine))
            .Insert(.2, Button.PunchScale(.2f, .33f, vibrato: 0))
            .Insert(0, _blink.FadeTo(0, .35f).Ease(Ease.OutSine))
            .Insert(.63, Button.SlideTo(default, .44f).Ease(Ease.InSine))
            .Insert(.63, Button.PunchScale(.2f, .44f, vibrato: 0, elasticity: 0))
            .Insert(1.07, Button.PunchScale(-.1f, .33f))
            .Insert(1.07, _cover.FadeTo(.5f, .33f))
            .Insert(1.07, Button.PunchPosition(new(Vector2.Normalize(-offset) * 10, 0), .2f, vibrato: 0))
            .Call(1.4, EndMotion)
            .Insert(1.4, _cover.FadeTo(0, 1));
    }

    /// <summary>With a new chapter the panels pop up, one after the other.</summary>
    internal void AnimateAppear(int place)
    {
        BeginMotion(0);
        new Sequence(this)
            .Append(Button.ScaleTo(1, .4f).Ease(Ease.OutBack).Delay(.1 * place))
            .Join(_blink.FadeTo(0, .4f).Ease(Ease.OutSine))
            .Call(EndMotion);
    }

    /// <summary>Stands at rest; a free panel isn't seen.</summary>
    internal void DisposeAnimations()
    {
        this.KillTweens();
        (Button.Transform.LocalScale, Button.Rect.AnchoredPosition, _cover.Alpha, _blink.Alpha) = (Vector3.One, default, 0, 0);
        (Button.Node.ActiveSelf, _shield.ActiveSelf) = (Bound, false);
        EndMotion();
    }

    void Describe() => _description.Text = Quest?.Description ?? "";

    void BeginMotion(float scale)
    {
        DisposeAnimations();
        (Button.Interactable, Button.Transform.LocalScale, _blink.Alpha) = (false, new(scale), .3f);
    }

    void EndMotion()
    {
        Button.Interactable = true;
        SwitchVisual(State);
    }

    void Celebrate()
    {
        DisposeAnimations();
        _sparks.Emit(8);
        new Sequence(this).Join(Button.PunchScale(.1f, .35f, vibrato: 0)).Join(_blink.FadeTo(0, .35f).From(.8f));
    }
}
