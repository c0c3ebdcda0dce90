namespace Game;

/// <summary>A bar with rewards at equal distances, however much it takes from one to the next. The last stands on its end.</summary>
public sealed class MilestoneBar(Bar bar, float milestoneSize) : Component
{
    readonly List<Milestone> _milestones = [];
    int[] _thresholds = [];

    public IReadOnlyList<Milestone> Milestones => _milestones;

    public float FilledWidth => bar.Value * Rect.Width;

    /// <summary>In what the thresholds count.</summary>
    public float Progress
    {
        get;
        set
        {
            field = value;
            var next = _thresholds.Count(threshold => threshold <= value);
            if (next == _thresholds.Length)
                bar.Value = next > 0 ? 1 : 0;
            else
            {
                // The bar grows only in the gaps between milestones, so that none of the progress is hidden behind one.
                var before = next > 0 ? _thresholds[next - 1] : 0;
                var (from, to) = GetStretchBefore(next);
                bar.Value = value > 0 ? float.Lerp(from, to, (value - before) / (_thresholds[next] - before)) / Rect.Width : 0;
            }
        }
    }

    /// <param name="milestones">With ascending thresholds.</param>
    public void Build(IEnumerable<(int Threshold, Reward? Reward)> milestones)
    {
        foreach (var old in _milestones)
            old.Node.Destroy();
        _milestones.Clear();

        var all = milestones.ToList();
        _thresholds = [.. all.Select(milestone => milestone.Threshold)];
        foreach (var (index, (_, reward)) in all.Index())
        {
            _milestones.Add(Milestone.Create(new(), reward, milestoneSize).At(Corner.Left, Corner.Center, PlaceOf(index)));
            Node.Add(_milestones[index]);
        }

        Progress = Progress;
    }

    /// <summary>From the left end to the middle of the stretch that leads to a milestone.</summary>
    public float GetMiddleBefore(int milestone) => GetStretchBefore(milestone) is var (from, to) ? (from + to) / 2 : 0;

    float PlaceOf(int milestone) => Rect.Width * (milestone + 1) / _thresholds.Length;

    (float From, float To) GetStretchBefore(int milestone) =>
        (milestone > 0 ? PlaceOf(milestone - 1) + milestoneSize / 2 : Rect.Height / 2, PlaceOf(milestone) - milestoneSize / 2);
}

partial class Kit
{
    public MilestoneBar MilestoneBar(Tones tones, float width, float height, float milestoneSize)
    {
        var bar = Bar(tones, width: width, height: height);
        var milestones = new MilestoneBar(bar, milestoneSize);
        bar.Node.Add(milestones);
        return milestones;
    }
}
