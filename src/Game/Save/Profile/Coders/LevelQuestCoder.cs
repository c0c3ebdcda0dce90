namespace Game;

sealed class LevelQuestCoder : RecordCoder<LevelQuestPersistentState, LevelQuestCoder.Short>
{
    protected override Short Shorten(LevelQuestPersistentState quests) => new()
    {
        _l = [.. quests.CurrentQuestsData.Select(quest => new OptimizedStringInt { _k = quest.Key, _v = quest.Value })],
        _i = quests.CurrentChapterIndex,
    };

    protected override LevelQuestPersistentState Restore(Short quests) => new()
    {
        CurrentQuestsData = quests._l.ToDictionary(quest => quest._k, quest => quest._v),
        CurrentChapterIndex = quests._i,
    };

    public sealed class Short
    {
        public List<OptimizedStringInt> _l = [];
        public int _i;
    }
}
