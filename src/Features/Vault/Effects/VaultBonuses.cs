namespace Features;

/// <summary>What cards do all the time.</summary>
sealed class VaultBonuses(VaultBuffsService vault, ILevelFacts level) : IOfflineBonus, IInvestorBonus, IAdBoostBonus, IWorkerSpeedFactor, ICarSpeedFactor, IStartMoney
{
    float IOfflineBonus.Duration => vault.Stats[VaultStats.OfflineTime];
    float IOfflineBonus.Income => vault.Stats[VaultStats.OfflineEarnings];
    float IInvestorBonus.Factor => vault.Stats[VaultStats.InvestorPower];
    float IAdBoostBonus.Income => vault.Stats[VaultStats.AdBoost];
    float IAdBoostBonus.Duration => vault.Stats[VaultStats.AdBoostTime];
    float IWorkerSpeedFactor.Factor => 1 + vault.Stats[VaultStats.WorkerSpeed] / 100;
    float ICarSpeedFactor.Factor(TrafficCar car) => 1 + vault.Stats[VaultStats.CarSpeed] / 100;

    /// <summary>A share of the level's own start money, so that it means the same on all levels.</summary>
    SafeDouble IStartMoney.Amount => level.StartMoney * (vault.Stats[VaultStats.StartMoney] / 100).AsSafeDouble();
}
