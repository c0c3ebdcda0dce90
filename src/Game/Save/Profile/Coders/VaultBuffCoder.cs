namespace Game;

sealed class VaultBuffCoder : RecordCoder<VaultBuffPersistentState, VaultBuffCoder.Short>
{
    protected override Short Shorten(VaultBuffPersistentState card) => new()
    {
        Avl = Flag(card.Available),
        Vwd = Flag(card.Viewed),
        LvlInx = card.CurrentLevelIndex,
        Am = card.CurrentCollectedAmount,
    };

    protected override VaultBuffPersistentState Restore(Short card) => new()
    {
        Available = Flag(card.Avl),
        Viewed = Flag(card.Vwd),
        CurrentLevelIndex = card.LvlInx,
        CurrentCollectedAmount = card.Am,
    };

    public sealed class Short
    {
        public int Avl;
        public int Vwd;
        public int LvlInx;
        public int Am;
    }
}
