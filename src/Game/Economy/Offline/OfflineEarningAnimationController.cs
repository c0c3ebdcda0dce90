using System.Numerics;

namespace Game;

/// <summary>When the player has claimed the income for an absence, the stations that collect by themselves pay out one by one, the nearest first.</summary>
sealed class OfflineEarningAnimationController(ICurrentLevel current, SStationIncome income, MCamera camera, RewardService rewards, Linker scene)
{
    const double Interval = .2;

    /// <summary>Locks all collecting until the player has closed the offer and, if he has claimed it, the stations have paid out.</summary>
    public async Task PlayAfter(Task<bool> claim)
    {
        income.LockAutoCollection();
        income.LockCollection();
        try
        {
            if (await claim)
                await Animate();
        }
        finally
        {
            income.UnlockCollection();
            income.UnlockAutoCollection();
        }
    }

    async Task Animate()
    {
        foreach (var building in current.Level.Node.All<WaystallBuilding>().Where(income.CanAutoCollect).OrderBy(GetDistanceToCameraPoint).ToArray())
        {
            if (building.Safe.Pins is not [var pin, ..])
                continue;
            // Each station adds the income of one more service for each of its places.
            var tip = building.Income * building.Stations.Count(station => station.IsUnlocked.CurrentValue).AsSafeDouble();
            rewards.ApplyReward(new(RewardId.Money, RewardType.Money, tip), pin.Car.MovableTransform.Node, speed: RewardAnimationSpeed.OfflineAutoCollection).Detach();
            income.ForceHandCollect(building);
            await Wait.Seconds(Interval, scene.Token);
        }
    }

    float GetDistanceToCameraPoint(WaystallBuilding building) =>
        Vector2.Distance(new(building.Site.Center.X, building.Site.Center.Z), camera.CameraMover.View.Ground);
}
