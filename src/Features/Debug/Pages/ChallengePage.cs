namespace Features;

/// <summary>Does the quests of the day. The next day comes with the page of time.</summary>
sealed class ChallengePage(MDailyChallengeEvent challenge) : IDebugPage
{
    public string Name => "Daily challenge";

    [DebugAction("Finish all quests", "They still want to be collected.")]
    void Finish()
    {
        foreach (var quest in challenge.Quests.ToArray())
            quest.ForceComplete();
    }

    [DebugAction("Add tokens", "For the day and for the week.")]
    int Add(int amount)
    {
        challenge.Progress.Add(Math.Max(0, amount));
        return challenge.Progress.CurrentAmount;
    }
}
