namespace Game;

sealed class DigDataCoder : RecordCoder<DigLevelSavedData, DigDataCoder.Short>
{
    protected override Short Shorten(DigLevelSavedData field) => new()
    {
        _sDt = [.. field._allSavedData.Select(reward => new Reward
        {
            _c = [.. reward._cells.SelectMany(cell => new[] { cell.x, cell.y })],
            _st = reward._cellStatuses,
            _mHp = reward._cellMaxHp,
            _x = reward._sizeX,
            _y = reward._sizeY,
            _r = Flag(reward._rotated),
        })],
        _lvl = field._levelIndex,
        _m = field._mode,
        _oC = Flag(field._orderCompleted),
        _pS = Flag(field._pingedStart),
        _aS = Flag(field._animatedStart),
        _v = field._version,
    };

    protected override DigLevelSavedData Restore(Short field) => new()
    {
        _allSavedData = [.. field._sDt.Select(reward => new DiggingRewardSavedData
        {
            _cells = [.. reward._c.Chunk(2).Select(cell => new DigCell { x = cell[0], y = cell[1] })],
            _cellStatuses = reward._st,
            _cellMaxHp = reward._mHp.Count > 0 ? reward._mHp : [.. reward._st.Select(_ => 1)],
            _sizeX = reward._x,
            _sizeY = reward._y,
            _rotated = Flag(reward._r),
        })],
        _levelIndex = field._lvl,
        _mode = field._m,
        _orderCompleted = Flag(field._oC),
        _pingedStart = Flag(field._pS),
        _animatedStart = Flag(field._aS),
        _version = field._v,
    };

    public sealed class Short
    {
        public List<Reward> _sDt = [];
        public int _lvl;
        public int _m;
        public int _oC;
        public int _pS;
        public int _aS;
        public int _v;
    }

    public sealed class Reward
    {
        public List<int> _c = [];
        public List<int> _st = [];
        public List<int> _mHp = [];
        public int _x;
        public int _y;
        public int _r;
    }
}
