using R3;

namespace Game;

public enum DailyChallengeBarType { Daily, Weekly }

/// <summary>The tokens of a day or of a week, and the milestones that they lead to.</summary>
public sealed class DailyChallengeTrack(DailyChallengeBarType type)
{
    readonly ReactiveProperty<int> _tokens = new();
    readonly List<int> _claimed = [];

    public DailyChallengeBarType Type => type;

    /// <summary>What analytics calls it.</summary>
    public string Name => type.ToLowerCaseWithSeparator();

    public ReadOnlyReactiveProperty<int> Tokens => _tokens;

    /// <summary>With ascending thresholds.</summary>
    public IReadOnlyList<DailyChallengeMilestone> Milestones { get; internal set; } = [];

    /// <summary>In the machine's time.</summary>
    public DateTime End { get; private set; }

    public int ReachedCount => Milestones.Count(milestone => milestone.TokensRequired <= _tokens.Value);

    /// <summary>The milestones that are reached and not claimed.</summary>
    public IEnumerable<int> Claimable => Enumerable.Range(0, ReachedCount).Except(_claimed);

    /// <summary>"0,2", in the order of claiming.</summary>
    internal string ClaimedText => string.Join(',', _claimed);

    int Days => type == DailyChallengeBarType.Daily ? 1 : 7;

    public bool IsClaimed(int milestone) => _claimed.Contains(milestone);

    /// <summary>A clock that is set back to before its beginning ends it too.</summary>
    internal bool IsOver(DateTime now) => now >= End || now < End.AddDays(-Days).Date;

    internal void Load(int tokens, DateTime end, string claimed)
    {
        End = end;
        _claimed.Clear();
        foreach (var piece in claimed.Split(','))
            if (int.TryParse(piece, out var milestone))
                _claimed.Add(milestone);
        _tokens.Value = tokens;
    }

    /// <summary>A day ends at midnight, a week at the one before Monday.</summary>
    internal void Begin(DateTime now) => Load(0, now.Date.AddDays(Days - ((int)now.DayOfWeek + 6) % Days), "");

    internal void Add(int tokens) => _tokens.Value += tokens;

    internal void Claim(int milestone) => _claimed.Add(milestone);
}
