namespace Features;

/// <summary>Lets days pass that nobody wants to wait for.</summary>
sealed class DailyRewardDebugPage(DailyRewardService daily) : IDebugPage
{
    public string Name => "Daily reward";

    [DebugAction("Open it", "However far the player is")]
    public void Open() => daily.Gate.Open();

    [DebugAction("Next day")]
    public void BeginNextDay() => daily.BeginDay(daily.Today.CurrentValue.Day + 1);

    [DebugAction("Go to day")]
    public void GoTo(int day) => daily.BeginDay(Math.Max(1, day));

    [DebugAction("Begin anew")]
    public void Reset() => daily.BeginDay(1);
}
