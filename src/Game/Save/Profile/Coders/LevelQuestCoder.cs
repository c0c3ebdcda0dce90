namespace Game;

sealed class LevelQuestCoder : RecordCoder<LevelQuestPersistentState, LevelQuestCoder.Short>
{
    protected override Short Shorten(LevelQuestPersistentState quests) => new()
    {
        _l = [.. quests.CurrentQuestsData.Select(quest => new OptimizedStringInt { _k = quest.Key, _v = quest.Value })],
        _i = quests.CurrentChapterIndex,
        _m = quests.PromisedMoney,
    };

    protected override LevelQuestPersistentState Restore(Short quests) => new()
    {
        CurrentQuestsData = quests._l.ToDictionary(quest => quest._k, quest => quest._v),
        CurrentChapterIndex = quests._i,
        PromisedMoney = quests._m,
    };

    public sealed class Short
    {
        public List<OptimizedStringInt> _l = [];
        public int _i;
        public Dictionary<string, double> _m = [];
    }
}
