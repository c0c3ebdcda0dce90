namespace Gallery;

/// <summary>What a level sells besides its businesses.</summary>
sealed class Upgrades : IExhibits
{
    public IEnumerable<Exhibit> List()
    {
        yield return WindowExhibit.Of<LevelUpgradeScreen>((window, level) =>
        {
            var stats = level.Get<MLevelStats>().Stats;
            stats.Stations.Values.First().UpgradedLevelNumber.Value = 12;
            stats.SetMoney(new(3000));
            window.ContinueOpenByFade();
        });
    }
}
