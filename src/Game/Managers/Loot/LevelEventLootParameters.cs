namespace Game;

/// <summary>What a chest holds, in the short names of event documents.</summary>
public sealed class LevelEventLootParameters : IChestLootParameters
{
    readonly float _aBrb = 0, _bBrb = 0, _cBrb = 0, _dBrb = 0, _eBrb = 0, _yBrb = 1;
    readonly ManagerResourceType _r = ManagerResourceType.Bourbon;
    readonly float _aDpl = 0, _bDpl = 0, _cDpl = 0, _dDpl = 0, _eDpl = 0;
    readonly int _mxCd = 0;
    readonly float _guarPer = 0;
    readonly List<Pair<ManagerRarity, float>> _guarW = [], _rndW = [];
    readonly List<Pair<ManagerResourceType, int>> _eL = [];
    readonly bool _isSpL = false;
    readonly int _fxBrb = 0;
    readonly List<Pair<ManagerRarity, int>> _cdAm = [];

    public LootCurve Bourbon => new(_aBrb, _bBrb, _cBrb, _dBrb, _eBrb);
    public float YBourbon => _yBrb;
    public ManagerResourceType ManagerResourceType => _r;
    public LootCurve Duplicates => new(_aDpl, _bDpl, _cDpl, _dDpl, _eDpl);
    public int MaxCards => _mxCd;
    public float GuaranteedCardsPercent => _guarPer;
    public IReadOnlyList<Pair<ManagerRarity, float>> GuaranteedCardWeights => _guarW;
    public IReadOnlyList<Pair<ManagerRarity, float>> RandomCardWeights => _rndW;
    public IReadOnlyList<Pair<ManagerResourceType, int>> EventLoot => _eL;
    public bool IsSpecialLoot => _isSpL;
    public int FixedBourbonAmount => _fxBrb;
    public IReadOnlyList<Pair<ManagerRarity, int>> CardsAmount => _cdAm;
}
