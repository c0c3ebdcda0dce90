namespace Game;

/// <summary>What the shop of a hybrid event has left.</summary>
public sealed class HESoftShopPlacementSavedDataList
{
    public Dictionary<string, HESoftShopPlacementSavedData> _placementData = [];
}

public sealed class HESoftShopPlacementSavedData
{
    public int _currentAvailableAmount;
    public int _requiredLevel;
}
