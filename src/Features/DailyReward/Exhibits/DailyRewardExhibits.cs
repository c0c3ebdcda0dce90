using Gallery;

namespace Features;

sealed class DailyRewardExhibits : IExhibits
{
    public IEnumerable<Exhibit> List()
    {
        foreach (var day in new[] { 1, 3, 7, 8, 12, 29, 45 })
            yield return On(day, $"daily-{day}");
        yield return On(5, "daily-claimed", isClaimed: true);
    }

    static Exhibit On(int day, string name, bool isClaimed = false) => WindowExhibit.Of<DailyRewardScreenV2>((_, level) =>
    {
        var daily = level.Get<DailyRewardService>();
        daily.Gate.Open();
        daily.BeginDay(day);
        if (isClaimed)
            daily.Claim(1);
        level.Get<MUI>().ShowWindowByFade<DailyRewardScreenV2>();
    }, name);
}
