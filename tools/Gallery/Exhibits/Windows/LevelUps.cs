using Game;

namespace Gallery;

/// <summary>The way to the next level.</summary>
sealed class LevelUps : IExhibits
{
    public IEnumerable<Exhibit> List()
    {
        yield return new WindowExhibit(typeof(LevelUpPopup), nameof(LevelUpPopup), level =>
        {
            foreach (var station in level.Get<MLevelStats>().Stats.Stations.Values.Take(2))
                station.UpgradedLevelNumber.Value = 100;
            level.Get<LevelUpPresenter>().Open();
        });
    }
}
