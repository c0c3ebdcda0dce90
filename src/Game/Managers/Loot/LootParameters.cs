namespace Game;

/// <summary>What a chest holds, as the game's balance has it.</summary>
public sealed class LootParameters : IChestLootParameters
{
    readonly float _xACoeffBourbon = 0, _xBCoeffBourbon = 0, _xCCoeffBourbon = 0, _xDCoeffBourbon = 0, _xECoeffBourbon = 0;
    readonly float _yBourbonCoefficient = 1;
    readonly ManagerResourceType _resourceType = ManagerResourceType.Bourbon;
    readonly float _xACoeffDuplicates = 0, _xBCoeffDuplicates = 0, _xCCoeffDuplicates = 0, _xDCoeffDuplicates = 0, _xECoeffDuplicates = 0;
    readonly int _maxCardsAmount = 0;
    readonly float _guaranteedCardsPercentage = 0;
    readonly List<Pair<ManagerRarity, float>> _guaranteedWeights = [], _randomWeights = [];
    readonly List<Pair<ManagerResourceType, int>> _eventLoot = [];
    readonly bool _isSpecialLoot = false;
    readonly int _fixedBourbonAmount = 0;
    readonly List<Pair<ManagerRarity, int>> _cardsAmount = [];

    public LootCurve Bourbon => new(_xACoeffBourbon, _xBCoeffBourbon, _xCCoeffBourbon, _xDCoeffBourbon, _xECoeffBourbon);
    public float YBourbon => _yBourbonCoefficient;
    public ManagerResourceType ManagerResourceType => _resourceType;
    public LootCurve Duplicates => new(_xACoeffDuplicates, _xBCoeffDuplicates, _xCCoeffDuplicates, _xDCoeffDuplicates, _xECoeffDuplicates);
    public int MaxCards => _maxCardsAmount;
    public float GuaranteedCardsPercent => _guaranteedCardsPercentage;
    public IReadOnlyList<Pair<ManagerRarity, float>> GuaranteedCardWeights => _guaranteedWeights;
    public IReadOnlyList<Pair<ManagerRarity, float>> RandomCardWeights => _randomWeights;
    public IReadOnlyList<Pair<ManagerResourceType, int>> EventLoot => _eventLoot;
    public bool IsSpecialLoot => _isSpecialLoot;
    public int FixedBourbonAmount => _fixedBourbonAmount;
    public IReadOnlyList<Pair<ManagerRarity, int>> CardsAmount => _cardsAmount;
}
