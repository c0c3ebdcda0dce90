namespace Game;

/// <summary>The quests of a level, chapter by chapter.</summary>
public sealed record LevelQuestConfig(IReadOnlyList<QuestChapter> Chapters)
{
    public static LevelQuestConfig None { get; } = new([]);

    public IReadOnlyList<QuestDefinition> AllQuests { get; } = [.. Chapters.SelectMany(chapter => chapter.Quests)];

    public LevelQuestConfig WithFirstReward(int chapter, Reward reward) =>
        new([.. Chapters.Select((other, index) => index == chapter ? other with { Rewards = [reward, .. other.Rewards.Skip(1)] } : other)]);
}

/// <param name="Rewards">Spread evenly over the chapter's quests; the last comes with the last.</param>
public sealed record QuestChapter(IReadOnlyList<QuestDefinition> Quests, IReadOnlyList<Reward> Rewards)
{
    /// <summary>What comes with a reward, by its place.</summary>
    public IReadOnlyDictionary<int, Reward> Extras { get; init; } = new Dictionary<int, Reward>();

    /// <summary>The quests that a reward takes.</summary>
    public int GetRequired(int reward) => (int)MathF.Round((reward + 1f) / Rewards.Count * Quests.Count);
}
