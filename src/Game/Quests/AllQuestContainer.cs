namespace Game;

/// <summary>Knows every quest that came with the game, so that a profile needs only the ends of their ids. Those of a server travel whole.</summary>
sealed class AllQuestContainer(DailyChallengeConfig challenge) : IKnownQuests
{
    /// <summary>Quests that are gone. What older profiles say of them is kept.</summary>
    static readonly string[] LegacyQuestIds =
    [
        "Quests_Key_7abb8115-09d2-47f3-870f-0577edef6bf9",
        "Quests_Key_babd01a7-c14e-4698-ae2d-2babff406448",
        "Quests_Key_ed275f2e-d955-406e-85e5-06795571e0f1",
        "Quests_Key_b99d94ad-4f96-4ffc-a73d-700ad6ec599e",
        "f4a10e1e-2135-4cbe-9701-f2410386fc33",
        "c697ffb0-57a9-41b1-ba6e-55158ea97efb",
        "DailyChallenge_Quests_Key_8b61e6a5-9b69-419a-ac8b-3c588599e0ed",
    ];

    public IEnumerable<string> Ids => Enumerable.Range(0, Campaign.Levels.Count)
        .SelectMany(level => LevelBalanceDocuments.PackagedLevelOf(level).LevelQuestConfig.AllQuests)
        .Concat(challenge.Quests)
        .Select(quest => quest.PrefsKey)
        .Concat(LegacyQuestIds);
}
