namespace Game;

/// <summary>How much each offer has left. The level that it needs isn't sent, for the event's balance says it.</summary>
sealed class HybridSoftShopCoder : RecordCoder<HESoftShopPlacementSavedDataList, ListWrapper<OptimizedStringInt>>
{
    protected override ListWrapper<OptimizedStringInt> Shorten(HESoftShopPlacementSavedDataList shop) => new(
        [.. shop._placementData.Select(offer => new OptimizedStringInt { _k = offer.Key, _v = offer.Value._currentAvailableAmount })]);

    protected override HESoftShopPlacementSavedDataList Restore(ListWrapper<OptimizedStringInt> shop) => new()
    {
        _placementData = shop.List.ToDictionary(
            offer => offer._k, offer => new HESoftShopPlacementSavedData { _currentAvailableAmount = offer._v }),
    };
}
