namespace Game;

public enum QuestProgressViewState { MovingIn, Animate, MovingOut }

/// <summary>The card that tells how far a quest has come.</summary>
public sealed class QuestProgressView : Component
{
    public const float Width = 720, Height = 150;
    const float Inside = 190, Outside = -Width - 210, Radius = 36;
    const float MoveFromSideTime = .35f, IdleBefore = .2f, AnimatingTime = .5f, IdleAfter = 1.2f, IdleAfterCompletion = .1f, PulseTime = .25f;

    Quest _quest;
    Bar _bar;
    Image _pulse;

    internal event Action? Leaving, Left;

    public QuestProgressViewState State { get; private set; }

    public string ProgressText => _bar.Text;

    internal static QuestProgressView Create(Kit kit, Quest quest, double oldProgress)
    {
        var from = oldProgress < quest.GainedAmount ? oldProgress : Math.Max(0, quest.GainedAmount - 1);
        var view = new QuestProgressView
        {
            _quest = quest,
            _bar = kit.Bar(Tones.Sky, (float)(from / quest.RequiredAmount), quest.GetProgressText(from), 360, 50).At(Corner.BottomLeft, 152, 20),
            _pulse = kit.Surface(Surfaces.Plate(Tones.Green, Radius)).Fill(),
        };
        view._pulse.Alpha = 0;
        var tile = kit.QuestTile(110).At(Corner.Left, 20);
        tile.Show(quest);
        var loops = quest.Loops > 1 ? $"  <color=#9A6B3C>{"completed_loops".Localized(quest.CompletedLoops, quest.Loops)}</color>" : "";
        var look = RewardLooks.Of(quest.Reward);

        var card = kit.Surface(Surfaces.Panel(Tones.Paper, Radius)).Sized(Width, Height).At(Corner.TopLeft, Outside);
        card.Node.Add(view);
        return view.With(view._pulse, tile, view._bar,
            kit.Value(quest.Description + loops, Letters.Value(38) with { Align = TextAlign.Left }).Fill(new(152, 14, 20, 80)),
            kit.Chip(look.Icon, look.GetAmountText(quest.Reward), 38).Sized(176, 62).At(Corner.BottomRight, -18, 14));
    }

    /// <summary>The bar sets off again towards the newest amount, unless it is still to come or the card is leaving.</summary>
    internal void OnProgress()
    {
        if (State == QuestProgressViewState.Animate)
            AnimateProgress();
    }

    protected override void OnCreate() => new Sequence(this).Append(Slide(Inside).Ease(Ease.OutSine)).Interval(IdleBefore).OnComplete(AnimateProgress);

    void AnimateProgress()
    {
        this.KillTweens();
        (State, _pulse.Alpha) = (QuestProgressViewState.Animate, 0);
        var stage = new Sequence(this).Append(_bar.MoveTo(_quest.Fraction, AnimatingTime)).Call(AnimatingTime / 2, () => _bar.Text = _quest.ProgressText);
        if (_quest.IsCompleted)
            stage.Interval(IdleAfterCompletion).Append(_pulse.FadeTo(.6f, PulseTime).Repeat(6, Loop.BackAndForth)).Interval(IdleAfterCompletion);
        else
            stage.Interval(IdleAfter);
        stage.OnComplete(MoveOut);
    }

    void MoveOut()
    {
        State = QuestProgressViewState.MovingOut;
        Leaving?.Invoke();
        Slide(Outside).Ease(Ease.InSine).OnComplete(() =>
        {
            Left?.Invoke();
            Node.Destroy();
        });
    }

    /// <summary>It is the card's own, so that the stack can move it up and down meanwhile.</summary>
    Tween<float> Slide(float x) => this.SlideXTo(x, MoveFromSideTime).For(this);
}
