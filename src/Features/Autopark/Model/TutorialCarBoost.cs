namespace Features;

/// <summary>The lesson's car comes at once when it is called, and often for a while, so that the player sees what he has got.</summary>
public sealed class TutorialCarBoost(AutoparkBalance balance, AutoparkProgress progress, FairClock time)
{
    public bool WasCalled => progress.Data._tw;

    /// <summary>The lesson's car was called and hasn't come yet. It comes before all others.</summary>
    public bool IsExpected => progress.Data._tc;

    long Now => new DateTimeOffset(time.Now).ToUnixTimeSeconds();

    /// <summary>Calls the lesson's car. Only the first call starts the time in which it comes often.</summary>
    public void Call() => progress.Change(saved =>
    {
        if (!saved._tw)
            saved._ts = Now;
        saved._tc = saved._tw = true;
    });

    public void Arrive() => progress.Change(saved => saved._tc = false);

    /// <param name="chance">The car's usual chance.</param>
    public float GetSpawnChance(AutoparkCar car, float chance)
    {
        if (car.Id != AutoparkCars.TutorialCarId || !WasCalled || Now - progress.Data._ts is var passed && passed >= balance.TutorialCarBoostDuration)
            return chance;
        return Math.Max(chance, float.Lerp(balance.TutorialCarBoostChance, chance, Math.Clamp(passed / balance.TutorialCarBoostDuration, 0, 1)));
    }
}
