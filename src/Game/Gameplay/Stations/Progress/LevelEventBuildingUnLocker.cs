using R3;

namespace Game;

/// <summary>On the level of an event there are no stars to wait for: each business that opens brings the next one up for sale.</summary>
sealed class LevelEventBuildingUnLocker(ICurrentLevel current, Linker level)
{
    public void OnAwake()
    {
        var businesses = current.Level.Sites.Select(site => current.Level.BuildingOf(site.Plot.Business)).ToArray();
        foreach (var (first, next) in businesses.Zip(businesses.Skip(1)))
            level.Own(first.Building.ReactiveCurrentLvl.Where(reached => reached > 0).Take(1).Subscribe(_ => next.BigUnlocked.Value = true));
    }
}
