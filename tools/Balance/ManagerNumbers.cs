using Game;

namespace Balance;

/// <summary>
/// Stations ask for better managers from level to level, and cost as much more as those managers earn. So managers never
/// make a station dearer than it is worth.
/// </summary>
static class ManagerNumbers
{
    /// <summary>Levels that a renovated station asks for beyond those before.</summary>
    const int Renovated = 2;

    public static object ToDocument(IReadOnlyList<LevelPlan> levels) =>
        new { List = new[] { new { List = levels.Select((level, index) => Level(level.Plots.Count, index, level)) } } };

    static object Level(int stations, int index, LevelPlan plan)
    {
        var needed = Enumerable.Range(0, stations).Select(station => index == 0 ? 1 : 2 + station % 2).ToList();
        return new
        {
            _managerCoefficientHolder = new
            {
                _renovatedMainCoefficient = needed.Select(level => index == 0 ? Profit(level) : Profit(level + Renovated)),
                // The first level has no renovation: its second column is for stations whose manager has come.
                _nonRenovatedMainCoefficient = needed.Select(level => index == 0 ? 1 : Profit(level)),
            },
            _levelAutomatisationConfig = new
            {
                Pairs = plan.Plots.Zip(needed, (plot, level) => new
                {
                    StationType = plot.Business.Type, LevelRequirement = level, RarityRequirement = ManagerRarity.Common,
                    LevelRequirementRenovated = index == 0 ? 0 : level + Renovated, RarityRequirementRenovated = ManagerRarity.Common,
                }),
            },
        };
    }

    /// <summary>What a common manager multiplies, by the level on his card.</summary>
    static double Profit(int level) => Math.Round(2 * Math.Pow(1.35, level - 1), 2);
}
