using R3;

namespace Game;

public enum DailyChallengeQuestState { InProgress, ReadyToClaim, Claimed }

/// <summary>A quest in a list: of the day, or of an event.</summary>
public sealed class DailyChallengeQuestView : Component
{
    const float FillDuration = .3f;

    ListRow _row;
    Bar _bar;
    Pill _tokens;
    Label _done, _times;

    public KitButton Button => _row.Button!;

    /// <summary>None before it is first shown.</summary>
    public DailyChallengeQuestState? State { get; private set; }

    /// <summary>Where the tokens fly from.</summary>
    internal Node TokenIcon => _tokens.Picture!;

    internal static DailyChallengeQuestView Create(Kit kit, Sprite icon, Tones tones, string description, Reward reward)
    {
        var view = new DailyChallengeQuestView
        {
            _bar = kit.Bar(Tones.Sky, width: 300, height: 58),
            _tokens = kit.Chip(RewardLooks.Of(reward).Icon, $"+{reward.GetIntAmount()}", 46).Sized(192, 76).Telling(reward),
            _times = kit.Value("", Letters.Caption(44, Letters.LightBrown)),
            _done = kit.Text("daily_challenge_done", Letters.Caption(40, Letters.LightBrown)),
        };
        view._row = kit.ListRow(icon, tones, description, kit.Button(Look.Blue, "Go!"), view._bar, view._tokens, view._times, view._done);
        view._row.Node.Add(view);
        view.Button.Node.Children[0].Require<Image>().Gleaming();
        return view;
    }

    /// <summary>Keeps showing the state of a quest, for as long as the row exists.</summary>
    /// <param name="isOfDay">There are new quests tomorrow.</param>
    internal void Follow(Quest quest, bool isOfDay, Action onStateChanged)
    {
        if (!isOfDay)
            _done.Text = "completed_loops".Localized(Math.Max(1, quest.Loops), Math.Max(1, quest.Loops));
        Refresh(quest);
        quest.Updated += Refresh;
        quest.RewardGot += Refresh;
        Own(Disposable.Create(() =>
        {
            quest.Updated -= Refresh;
            quest.RewardGot -= Refresh;
        }));

        void Refresh(Quest _)
        {
            var before = State;
            // How many more times the quest pays.
            if (quest.Loops > 1)
            {
                _bar.Sized(212, 58);
                _times.Text = $"x{quest.Loops - quest.CompletedLoops}";
            }
            Show(quest.WasRewardGot
                ? DailyChallengeQuestState.Claimed
                : quest.IsReady ? DailyChallengeQuestState.ReadyToClaim : DailyChallengeQuestState.InProgress,
                quest.Fraction, quest.ProgressText);
            if (before is not null && before != State)
                onStateChanged();
        }
    }

    internal void Show(DailyChallengeQuestState state, float fraction, string progress)
    {
        _bar.Text = progress;
        _bar.Transform.KillTweens();
        if (State is null)
            _bar.Value = fraction;
        else
            _bar.MoveTo(fraction, FillDuration).Ease(Ease.OutQuad).Unscaled();
        if (State == state)
            return;

        State = state;
        var (isReady, isDone) = (state == DailyChallengeQuestState.ReadyToClaim, state == DailyChallengeQuestState.Claimed);
        _row.State = isDone ? RowState.Done : isReady ? RowState.Ready : RowState.Normal;
        (Button.Look, Button.Text, _bar.Tones) = isReady ? (Look.Green, "Claim", Tones.Green) : (Look.Blue, "Go!", Tones.Sky);
        _bar.Node.ActiveSelf = _tokens.Node.ActiveSelf = _times.Node.ActiveSelf = !isDone;
        _done.Node.ActiveSelf = isDone;
        if (isReady)
            _bar.Fill.Gleaming();
    }
}
