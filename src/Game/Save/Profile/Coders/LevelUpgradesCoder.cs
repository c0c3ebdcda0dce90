namespace Game;

/// <summary>Which of the level's upgrades are bought.</summary>
sealed class LevelUpgradesCoder : RecordCoder<ListWrapper<LevelUpgradeData>, ListWrapper<int>>
{
    protected override ListWrapper<int> Shorten(ListWrapper<LevelUpgradeData> record) =>
        new([.. record.List.Select(upgrade => Flag(upgrade.IsCompleted))]);

    protected override ListWrapper<LevelUpgradeData> Restore(ListWrapper<int> record) =>
        new([.. record.List.Select(flag => new LevelUpgradeData { IsCompleted = Flag(flag) })]);
}
