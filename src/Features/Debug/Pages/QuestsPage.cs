namespace Features;

/// <summary>Does the level's quests.</summary>
sealed class QuestsPage(MLevelQuest quests, QuestEvents events, Linker level) : IDebugPage
{
    public string Name => "Quests";

    LevelQuestPresenter Panels => quests.QuestPresenter;

    [DebugAction("Finish the quests on the screen", "They still want to be collected.")]
    void Finish()
    {
        foreach (var quest in Panels.ShownQuests)
            quest.ForceComplete();
    }

    [DebugAction("Serve 80 customers", "For the quests that count them. They pay nothing.")]
    void Serve()
    {
        for (var served = 0; served < 80; served++)
            events.OnVisitorServed();
    }

    [DebugAction("Collect a quest", "The first on the screen, done or not.")]
    void Collect()
    {
        if (Panels.ShownQuests is not [var quest, ..])
            return;
        quest.ForceComplete();
        Panels.Claim(quest);
    }

    [DebugAction("Collect the whole chapter", "One after the other, as the panels get free.")]
    async Task CollectChapter()
    {
        for (var chapter = quests.Chapters.CurrentChapterIndex; quests.Chapters.CurrentChapterIndex == chapter; await Wait.Seconds(.2, level.Token))
            Collect();
    }
}
