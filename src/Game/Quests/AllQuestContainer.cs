namespace Game;

/// <summary>Knows every quest that came with the game, so that a profile needs only the ends of their ids. Those of a server travel whole.</summary>
sealed class AllQuestContainer(DailyChallengeConfig challenge) : IKnownQuests
{
    public IEnumerable<string> Ids => Enumerable.Range(0, Campaign.Levels.Count)
        .SelectMany(level => LevelBalanceDocuments.PackagedLevelOf(level).LevelQuestConfig.AllQuests)
        .Concat(challenge.Quests)
        .Select(quest => quest.PrefsKey);
}
