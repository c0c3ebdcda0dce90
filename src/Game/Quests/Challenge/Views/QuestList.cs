namespace Game;

/// <summary>
/// Turns a node into a list of quests: what can be claimed, then what is nearly done. A tap pays for a quest, leads to where it can be done, or tells how.
/// </summary>
public sealed class QuestList : Component
{
    /// <summary>Seconds in which the player sees that the other rows have moved up after a claim.</summary>
    const double Glance = .6;

    readonly List<(Quest Quest, DailyChallengeQuestView Row)> _rows = [];
    GuidedQuestController _guides;
    TipController _tips;
    MAudio _audio;
    double _claimedAt = double.NegativeInfinity;

    /// <summary>Pays for a quest. What it brings flies from there.</summary>
    public required Action<Quest, Node> Claim { get; init; }

    /// <summary>Closes the window around the list when the player leaves it to do a quest.</summary>
    /// <returns>False when something else comes before the quest.</returns>
    public required Func<Quest, bool> Leave { get; init; }

    /// <summary>Nothing answers to taps.</summary>
    public bool IsLocked { get; set; }

    /// <summary>Quests are only sorted when the list is filled, and stay in their places while the player claims them.</summary>
    public bool KeepsPlaces { get; set; }

    /// <summary>There are new quests each day.</summary>
    public bool IsOfDay { get; set; } = true;

    /// <summary>For lessons: what claims the first quest that is done.</summary>
    public Node? Ready => _rows.Find(row => row.Quest.IsReady).Row?.Button.Node;

    void Construct(GuidedQuestController guides, TipController tips, MAudio audio) => (_guides, _tips, _audio) = (guides, tips, audio);

    public bool Lists(Quest quest) => _rows.Exists(row => row.Quest == quest);

    public void Fill(IEnumerable<Quest> quests)
    {
        Clear();
        foreach (var quest in quests)
        {
            var row = DailyChallengeQuestView.Create(new(), quest.Icon, quest.Tones, quest.Description, quest.Reward);
            row.Button.Clicked += () => Answer(quest, row);
            row.Follow(quest, IsOfDay, onStateChanged: KeepsPlaces ? static () => { } : Sort);
            Node.Add(row);
            _rows.Add((quest, row));
        }
        Sort();
    }

    public void Clear()
    {
        foreach (var (_, row) in _rows)
            row.Node.Destroy();
        _rows.Clear();
    }

    /// <summary>Other things in the node, such as the row of a lesson, stay above the quests.</summary>
    void Sort()
    {
        foreach (var (_, row) in _rows.OrderBy(entry => entry.Quest.WasRewardGot).ThenByDescending(entry => entry.Quest.Fraction))
            row.Node.MoveToFront();
    }

    /// <summary>A quest without a place of its own tells how it is done.</summary>
    void Answer(Quest quest, DailyChallengeQuestView row)
    {
        if (IsLocked)
            return;
        var now = Runtime.Current.Clock.UnscaledTime;
        // Whoever claims one reward after the other shall not be led away by the quest that takes the next one's place.
        if (!quest.IsReady && now - _claimedAt < Glance)
        {
            Runtime.Current.Pointers.LetRest();
            return;
        }
        if (quest.IsReady)
        {
            _claimedAt = now;
            _audio.Play(Effects.Reward);
            Claim(quest, row.TokenIcon);
        }
        else if (!_guides.IsGuided(quest) && quest.Hint.Length > 0)
            _tips.ShowTip(quest.Hint, row.Button.Rect);
        else if (Leave(quest))
            _guides.TryProcess(quest);
    }
}
