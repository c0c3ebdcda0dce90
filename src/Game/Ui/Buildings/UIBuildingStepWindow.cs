using R3;

namespace Game;

/// <summary>Sells a business or its renovation, for money or for gems. The window stands on the lot and closes after the purchase.</summary>
public abstract partial class UIBuildingStepWindow : UIBuildingWindow
{
    BalanceProvider _gems;
    CarsConfig _visitors;

    void Construct(GameStats stats, LevelPlan level) => (_gems, _visitors) = (stats.Get(RewardId.CurrencyGem), level.Visitors);

    protected abstract SafeDouble Cost { get; }

    /// <summary>How the event log calls what was paid with gems.</summary>
    protected abstract string SpendSource { get; }

    /// <summary>Gives the player what he has paid for.</summary>
    protected abstract void Take();

    protected override void OnAwakeInner()
    {
        _buy.Cost = Cost;
        _buy.Bought += Finish;
        _gemOffer.ActiveSelf = Building.TryGetNextStepGemsCost(out var gems);
        ShowGems(gems);
        Own(_gems.Balance.Subscribe(owned => _gemButton.Interactable = owned >= gems));
        _gemButton.Clicked += () => _gems.TryPay(gems, new("stations", SpendSource, $"station_id: {Component.Station.Type}"), Finish);
    }

    void Finish()
    {
        Take();
        CloseByFade();
    }
}
