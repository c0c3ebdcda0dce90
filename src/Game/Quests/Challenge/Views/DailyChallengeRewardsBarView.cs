using R3;

namespace Game;

/// <summary>The tokens of a day or a week on their way along its milestones. With more of them than there is room for, it scrolls.</summary>
sealed class DailyChallengeRewardsBarView : Component
{
    const float Height = 230, TokenRoom = 130, MilestoneSize = 126, EndRoom = 86, Lift = 22;

    /// <summary>The distance between two milestones. A bar that is too long by no more than the slack is squeezed instead of scrolling.</summary>
    const float PointDistance = 180, ScrollSlack = 140;

    const float FillDuration = .4f;

    readonly SerialDisposable _following = new();
    MDailyChallengeEvent _challenge;
    MAudio _audio;
    DailyChallengeTrack _track;
    MilestoneBar _bar;
    ScrollView _scroll;
    Label _tokens;
    uint _outline;

    public IReadOnlyList<Milestone> Milestones => _bar.Milestones;

    public Rect TokenIcon { get; private set; }

    /// <summary>It neither scrolls nor explains its rewards.</summary>
    public bool IsLocked { get => !_scroll.Enabled; set => _scroll.Enabled = !value; }

    /// <param name="outline">Of the numbers, in a dark tone of what it stands on.</param>
    public static DailyChallengeRewardsBarView Create(Kit kit, float width, uint outline)
    {
        var bar = kit.MilestoneBar(Tones.Green, width: 0, height: 58, MilestoneSize).At(Corner.Left, -30, Lift);
        var strip = kit.Strip(Node.Ui("milestones").Sized(0, Height).With(bar), width - TokenRoom, Height, new(30, 20, 0, 0)).At(Corner.Right);
        var token = kit.Icon(Icon.Medal, 140).At(Corner.Left, Corner.Center, TokenRoom - 50, Lift);
        var view = new DailyChallengeRewardsBarView
        {
            _bar = bar, _outline = outline, TokenIcon = token.Rect, _scroll = strip,
            _tokens = kit.Value("", Letters.Outlined(54, outline) with { Color = Color.Hex(0xFFF3A0) }).Sized(150, 60)
                .At(Corner.BottomLeft, Corner.Bottom, TokenRoom - 50, 6),
        };

        var node = Node.Ui("track").Sized(width, Height);
        node.Add(view);
        return view.With(strip, token, view._tokens);
    }

    void Construct(MDailyChallengeEvent challenge, MAudio audio) => (_challenge, _audio) = (challenge, audio);

    public void Show(DailyChallengeTrack track)
    {
        _track = track;
        var (room, needed) = (_scroll.Rect.Width, PointDistance * track.Milestones.Count + EndRoom);
        _scroll.Content.Width = needed > room + ScrollSlack ? needed : room;
        _bar.Rect.Width = _scroll.Content.Width - EndRoom - _bar.Rect.AnchoredPosition.X;
        _bar.Build(track.Milestones.Select(milestone => (milestone.TokensRequired, milestone.Reward)));
        _bar.Progress = track.Tokens.CurrentValue;

        foreach (var (milestone, data) in Milestones.Zip(track.Milestones))
        {
            milestone.With(new Kit().Value($"{data.TokensRequired:N0}", Letters.Outlined(42, _outline)).Sized(150, 50).At(Corner.Bottom, Corner.Top, 0, -12));
            milestone.Clicked += () => OnClicked(milestone);
        }

        _following.Disposable = track.Tokens.Subscribe(ShowTokens);
        _scroll.Offset = new(Math.Clamp(_bar.FilledWidth - room / 2, 0, _scroll.Range.X), 0);
    }

    protected override void OnDisable() => _following.Disposable = null;

    void ShowTokens(int tokens)
    {
        _tokens.Text = $"{tokens:N0}";
        this.KillTweens();
        Tween.Between(_bar.Progress, tokens, FillDuration, progress => _bar.Progress = progress, this).Ease(Ease.OutQuad).Unscaled();
        ShowStates();
    }

    void ShowStates()
    {
        foreach (var (index, milestone) in Milestones.Index())
            milestone.State = _track.IsClaimed(index) ? MilestoneState.Completed : index < _track.ReachedCount ? MilestoneState.Available : MilestoneState.Locked;
    }

    void OnClicked(Milestone milestone)
    {
        if (milestone.State == MilestoneState.Available)
        {
            _audio.Play(Effects.Reward);
            _challenge.Claim(_track, index => Milestones[index].StartPoint);
            ShowStates();
        }
        else if (!IsLocked)
            milestone.Explain();
    }
}
