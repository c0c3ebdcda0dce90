namespace Features;

/// <summary>Does the quests of the day, and begins it anew.</summary>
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

    [DebugAction("Begin the day anew", "With other quests, and no tokens.")]
    void BeginDay() => challenge.Progress.BeginAnew(withWeek: false);

    [DebugAction("Begin the week anew", "The day begins anew with it.")]
    void BeginWeek() => challenge.Progress.BeginAnew(withWeek: true);
}
