namespace OldSaves;

/// <summary>In the first version of Victor's garden there were no stones: a cell was dug up, or it wasn't. In each bed lay one chest.</summary>
static class OldGardenMigrator
{
    const int Beds = 25, OneChest = 1;

    public static void TryMigrate()
    {
        var old = PrefsManager.GetRecord<OldField>(PrefKeys.DigLevelDataKey);
        if (old._allSavedData.TrueForAll(entry => entry._digUpStatuses is []))
            return;
        PrefsManager.SetRecord(PrefKeys.DigLevelDataKey, new DigLevelSavedData
        {
            _levelIndex = old._levelIndex, _mode = OneChest, _orderCompleted = old._levelIndex >= Beds, _version = 1,
            _allSavedData = [.. old._allSavedData.Select(entry => new DiggingRewardSavedData
            {
                _cells = entry._cells, _sizeX = entry._sizeX, _sizeY = entry._sizeY, _rotated = entry._rotated,
                _cellStatuses = [.. entry._digUpStatuses.Select(isDug => isDug ? 1 : 0)], _cellMaxHp = [.. entry._digUpStatuses.Select(_ => 1)],
            })],
        });
    }

    sealed class OldField
    {
        public List<OldEntry> _allSavedData = [];
        public int _levelIndex = 0;
    }

    sealed class OldEntry
    {
        public List<DigCell> _cells = [];
        public List<bool> _digUpStatuses = [];
        public int _sizeX = 0, _sizeY = 0;
        public bool _rotated = false;
    }
}
