namespace Game;

/// <summary>What the strip of a chapter shows.</summary>
/// <param name="Number">Counted from 1.</param>
/// <param name="Got">Quests of the chapter that the player has collected.</param>
/// <param name="IsClaimed">By the index of the reward.</param>
sealed record LevelQuestRewardsData(QuestChapter Chapter, int Number, int ChapterAmount, int Got, Func<int, bool> IsClaimed);

/// <summary>The rewards of a chapter along a bar that fills with its quests.</summary>
public sealed class LevelQuestRewardContainer : Component
{
    const float SecondsAQuest = .35f;

    MilestoneBar _bar;
    Label _chapter, _count;
    int[] _required = [];
    Tween? _filling;

    public IReadOnlyList<Milestone> AllButtons => _bar.Milestones;

    public bool HasUnclaimed => GetFirstUnclaimed() >= 0;

    public bool AllClaimed => AllButtons.All(button => button.State == MilestoneState.Completed);

    internal static LevelQuestRewardContainer Create(Kit kit)
    {
        var strip = new LevelQuestRewardContainer
        {
            _bar = kit.MilestoneBar(Tones.Green, width: 672, height: 48, milestoneSize: 88).At(Corner.Left, 182),
            _chapter = kit.Value("", Letters.Outlined(34)).Fill(new(20, 0)),
            _count = kit.Value("", Letters.Outlined(34)).Sized(100, 46),
        };
        var node = Node.Ui("chapter").Sized(896, 72);
        node.Add(strip);
        node.ActiveSelf = false;
        var plate = kit.Surface(Surfaces.Panel(Tones.Navy, 30)).Sized(224, 62).At(Corner.Left, -8);
        return strip.With(strip._bar.With(strip._count), plate.With(strip._chapter));
    }

    /// <summary>The index of the first reward that the bar has reached and the player hasn't got; -1 when there is none.</summary>
    internal int GetFirstUnclaimed() => AllButtons.ToList().FindIndex(button => button.State == MilestoneState.Available);

    internal void Initialize(LevelQuestRewardsData data)
    {
        _filling?.Kill();
        _required = [.. data.Chapter.Rewards.Select((_, index) => data.Chapter.GetRequired(index))];
        _chapter.SetText("chapter_desc_new", data.Number, data.ChapterAmount, "<color=#BBB9CB>", "</color>");
        _bar.Build(_required.Zip(data.Chapter.Rewards, (required, reward) => (required, (Reward?)reward)));
        foreach (var (index, button) in AllButtons.Index())
        {
            button.State = data.IsClaimed(index) ? MilestoneState.Completed : MilestoneState.Locked;
            button.Clicked += button.Explain;
        }

        Show(data.Got);
        Node.ActiveSelf = true;
    }

    internal void AnimateAppear() => AllButtons.Select(button => button.Node).ToList().PopIn(delay: 0, interval: .12f);

    /// <summary>False when a later call has taken over.</summary>
    internal Task<bool> UpdateBars(int got, CancellationToken token)
    {
        _filling?.Kill();
        _filling = Tween.Between(_bar.Progress, got, Math.Max(0, got - _bar.Progress) * SecondsAQuest, Show, this).Ease(Ease.Linear);
        return _filling.Wait(token);
    }

    /// <summary>Only the stretch that is being filled has its count.</summary>
    void Show(float got)
    {
        _bar.Progress = got;
        var next = _required.Count(required => required <= got);
        foreach (var button in AllButtons.Take(next).Where(button => button.State == MilestoneState.Locked))
            button.State = MilestoneState.Available;

        _count.Node.ActiveSelf = next < _required.Length;
        if (next == _required.Length)
            return;
        var before = next > 0 ? _required[next - 1] : 0;
        _count.Text = $"{(int)got - before}/{_required[next] - before}";
        _count.At(Corner.Left, Corner.Center, _bar.GetMiddleBefore(next));
    }
}
