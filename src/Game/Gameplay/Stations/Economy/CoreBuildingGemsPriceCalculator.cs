namespace Game;

/// <summary>On the campaign's levels, gems stand for the time in which the missing money would come in.</summary>
sealed class CoreBuildingGemsPriceCalculator(MRemoteConfig remote, GameStats gameStats, MLevelStats levelStats, ILevelIncome income)
    : IBuildingGemsPriceCalculator
{
    public bool TryCalculate(SafeDouble price, out int gems)
    {
        gems = 0;
        var perSecond = income.GetIncomePerSecond().GetValue();
        if (price <= SafeDouble.Zero || perSecond <= 0 || gameStats.OverallLevelNumber == 0 || !remote.GetBooleanValue(RemoteConfigNames.UnlocksByGems))
            return false;
        var least = Math.Max(0, remote.GetIntValue(RemoteConfigNames.BuildingUnlockMinGemPrice));
        var most = Math.Max(least, remote.GetIntValue(RemoteConfigNames.BuildingUnlockMaxGemPrice));
        var step = Math.Max(1, remote.GetIntValue(RemoteConfigNames.BuildingUnlockGemPriceStep));
        var seconds = Math.Max(0, price.GetValue() - levelStats.Stats.CurrentAmount) / perSecond;
        var worth = Math.Clamp(seconds * remote.GetDoubleValue(RemoteConfigNames.SecondsToGemsCoefficient), least, most);
        gems = seconds == 0 ? least : (int)Math.Clamp(Math.Ceiling(worth / step) * step, least, most);
        return true;
    }
}
