using LiveOps;

namespace Events;

/// <summary>Goes to another mine, sends reminders, and gives drills and nuggets.</summary>
sealed class GoldRushDebugPage(GoldMine mine, GoldRushCalls calls, OfferTriggerService triggers, GameStats stats, MSceneLoader scenes) : IDebugPage
{
    public string Name => "Gold Rush";

    [DebugAction("Go to mine", "Only further down. The level begins anew")]
    public string GoTo(int number)
    {
        if (number <= mine.Plan.Number)
            return "He has been there.";
        while (mine.Plan.Number < number)
            mine.Leave();
        scenes.ReloadLevel();
        return $"{number}";
    }

    [DebugAction("Remind now")]
    public void Remind() => calls.CallNow();

    [DebugAction("Lack drills", "So many, for a block that everybody can dig")]
    public void Lack(int drills) => triggers.Tell(TriggerType.DrillDeficit, new(GoldRushGame.Definition.ExternalId, [drills, 0]));

    [DebugAction("Lack drills behind a golden frame")]
    public void LackWithPass(int drills) => triggers.Tell(TriggerType.DrillDeficit, new(GoldRushGame.Definition.ExternalId, [drills, 1]));

    [DebugAction("Twice the drills and nuggets")]
    public void Double()
    {
        foreach (var coin in new[] { RewardId.CurrencyDrill, RewardId.CurrencyGoldNugget })
            stats.Get(coin).Add(stats.Get(coin).CurrentAmount);
    }
}
