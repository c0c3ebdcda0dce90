using Engine;

namespace LiveOps;

/// <summary>Counts a purchase at once, and tells the backend about it.</summary>
public sealed class StoreTransactionService
{
    readonly UserProfileApiService _api;
    readonly UserSegmentationRepository _segmentation;
    readonly OfferStateRepository _offers;
    readonly DeviceInfo _device;

    public StoreTransactionService(
        UserProfileApiService api, UserSegmentationRepository segmentation,
        OfferStateRepository states, OfferService offers, DeviceInfo device)
    {
        (_api, _segmentation, _offers, _device) = (api, segmentation, states, device);
        states.Loaded += AddSavedTransactions;
        offers.StoreTransactionAdded += segmentation.AddTransaction;
        offers.ClientTransactionDetailAdded += transaction => ReportAsync(transaction).Detach();
    }

    /// <summary>
    /// What the backend has confirmed need not be kept with the saved game any longer. Of the rest it hears again,
    /// for the game may have been closed before it could.
    /// </summary>
    void AddSavedTransactions()
    {
        if (_offers.Container is not { } container)
            return;
        var confirmed = _segmentation.StoreTransactionContainer?.Transactions?.Select(item => item.TransactionId).ToHashSet() ?? [];
        container.LiveStoreTransactions.RemoveAll(item => string.IsNullOrEmpty(item.TransactionId) || confirmed.Contains(item.TransactionId));
        foreach (var transaction in container.LiveStoreTransactions)
        {
            _segmentation.AddTransaction(transaction);
            _api.AddStoreTransactionAsync(transaction.TransactionId, transaction.BaseCost).Detach();
        }
    }

    Task ReportAsync(ClientTransactionDetailDto transaction)
    {
        transaction.Platform = $"{_device.Platform}".ToLowerInvariant();
        transaction.AppVersion = _device.BuildVersion.ToString(3);
        return _api.AddStoreTransactionDetailAsync(transaction);
    }
}
