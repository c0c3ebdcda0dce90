using System.Numerics;
using Engine;

namespace Game;

/// <summary>After an absence, the businesses that need no tap hand over their tills one by one, the nearest first.</summary>
sealed class OfflineEarningAnimationController(ICurrentLevel current, SStationIncome income, MCamera camera, RewardService rewards, Linker scene)
{
    const double Interval = .2;

    /// <summary>Nothing is collected from now until the round is over, or the player turns out not to have claimed.</summary>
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
            // One more service of each place, on top of what waits there.
            var tip = building.Income * building.Stations.Count(station => station.IsUnlocked.CurrentValue).AsSafeDouble();
            rewards.ApplyReward(new(RewardId.Money, RewardType.Money, tip), pin.Car.MovableTransform.Node, speed: RewardAnimationSpeed.OfflineAutoCollection).Detach();
            income.ForceHandCollect(building);
            await Wait.Seconds(Interval, scene.Token);
        }
    }

    float GetDistanceToCameraPoint(WaystallBuilding building) =>
        Vector2.Distance(new(building.Site.Center.X, building.Site.Center.Z), camera.CameraMover.View.Ground);
}
