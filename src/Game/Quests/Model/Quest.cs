namespace Game;

/// <summary>A goal that the player works towards, with a reward that he collects by hand.</summary>
public abstract partial class Quest
{
    Linker? _running;

    /// <summary>The progress has changed.</summary>
    public event Action<Quest>? Updated;

    /// <summary>The goal is reached; of a quest with loops, when the last reward is collected.</summary>
    public event Action<Quest>? Completed;

    public event Action<Quest>? RewardGot;

    public QuestDefinition Definition { get; private set; }

    public string PrefsKey => Definition.PrefsKey;

    public Reward Reward => Definition.Reward;

    /// <summary>What analytics calls the kind: "serve_visitor_quest".</summary>
    public string Name => GetType().Name.ToLowerCaseWithSeparator();

    public virtual double RequiredAmount => Rounded(Definition.Amount);

    /// <summary>May be more than is required.</summary>
    public double GainedAmount { get; private set; }

    /// <summary>From 0 to 1.</summary>
    public float Fraction => RequiredAmount > 0 ? (float)Math.Clamp(GainedAmount / RequiredAmount, 0, 1) : 1;

    public virtual int Loops => Definition.Loops;

    public int CompletedLoops { get; private set; }

    public bool IsStarted => _running is { Token.IsCancellationRequested: false };

    public bool CanCollectReward => GainedAmount >= RequiredAmount;

    public bool IsCompleted => IsRepeatable ? CompletedLoops >= Loops : CanCollectReward;

    /// <summary>The player has the reward; in a quest with loops, that of the last one.</summary>
    public bool WasRewardGot { get; private set; }

    /// <summary>Its reward waits for the player.</summary>
    public bool IsReady => CanCollectReward && !WasRewardGot;

    /// <summary>Its progress is worth a card on the screen.</summary>
    public virtual bool CanNotifyProgress => true;

    protected QuestData Data { get; private set; }

    /// <summary>False where halves count: money, hours.</summary>
    protected virtual bool RoundValues => true;

    bool IsRepeatable => Definition.Loops > 1;

    /// <summary>A quest of the definition's kind, with nothing done yet.</summary>
    /// <exception cref="ArgumentOutOfRangeException">There is no such kind.</exception>
    public static Quest Create(QuestDefinition definition, QuestData data)
    {
        var kind = QuestKind.All.GetValueOrDefault(definition.Type)
            ?? throw new ArgumentOutOfRangeException(nameof(definition), $"No quest counts {definition.Type}.");
        var quest = kind.Create();
        (quest.Definition, quest.Data) = (definition, data);
        return quest;
    }

    /// <summary>The share is kept, not the count: the goal may have changed since.</summary>
    public void ApplySavedProgress(SavedQuest saved)
    {
        CompletedLoops = saved.Loops;
        GainedAmount = Rounded(RequiredAmount * saved.Share);
        if (saved.WasRewardGot || IsRepeatable && IsCompleted)
            MarkGot();
    }

    /// <summary>Begins to count, unless it does already or there is nothing left to count.</summary>
    public void StartQuest()
    {
        if (IsStarted || IsCompleted)
            return;
        _running = new();
        SubscribeToEvents();
    }

    public void StopQuest() => _running?.Dispose();

    /// <summary>Notes that the player has the reward. Whoever calls this gives it to him.</summary>
    public void GetReward()
    {
        if (!IsRepeatable)
            WasRewardGot = true;
        else if (++CompletedLoops < Loops)
            SetProgress(0);
        else
        {
            WasRewardGot = true;
            Complete();
        }

        RewardGot?.Invoke(this);
    }

    public void ForceComplete() => SetProgress(RequiredAmount);

    /// <summary>The quest that it waits for, if there is one, has been paid.</summary>
    public bool CanUse(IEnumerable<Quest> quests) => quests.FirstOrDefault(other => other.PrefsKey == Definition.LinkedQuest)?.WasRewardGot ?? true;

    /// <summary>Says what counts.</summary>
    protected abstract void SubscribeToEvents();

    protected void SetProgress(double amount)
    {
        if (Rounded(amount) == GainedAmount)
            return;
        GainedAmount = Rounded(amount);
        Report();
    }

    /// <summary>The goal or the number of loops has changed.</summary>
    protected void OnGoalChanged()
    {
        if (WasRewardGot || IsRepeatable && IsCompleted)
            MarkGot();
        Report();
    }

    void Report()
    {
        Updated?.Invoke(this);
        if (IsCompleted && !WasRewardGot)
            Complete();
    }

    void Complete()
    {
        StopQuest();
        Completed?.Invoke(this);
    }

    void MarkGot()
    {
        (WasRewardGot, GainedAmount, CompletedLoops) = (true, RequiredAmount, IsRepeatable ? Loops : 0);
        StopQuest();
    }

    double Rounded(double amount) => RoundValues ? Math.Round(amount) : amount;
}
