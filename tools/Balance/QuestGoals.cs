using Game;
using static Game.QuestUniqueType;

namespace Balance;

/// <summary>What the quests of a level ask for. No quest but the very first asks for pins: a player with managers may never see one.</summary>
static class QuestGoals
{
    const int Gas = 0, Wash = 1, Toilet = 2;
    const int Amount = QuestNumbers.Chapters * QuestNumbers.QuestsInChapter;

    /// <summary>The kinds take turns, so that two panels seldom ask for the same.</summary>
    static readonly QuestUniqueType[] Turns =
    [
        upgrade_spec_build, add_station_employee, serve_visitors, upgrade_spec_build, add_visitor, upgrade_spec_build, earn_money, add_station_employee,
        upgrade_spec_build, upgrade_build_sum,
    ];

    /// <summary>The first level, on which the lessons hang: the first three quests, and those of car wash and rest room up to their chests.</summary>
    public static IReadOnlyList<Goal> Opening { get; } =
    [
        new(hand_collection), Level(Gas, 3), Workers(Gas, 1), new(serve_visitors, 2), Level(Gas, 6),
        new(add_visitor), Level(Gas, 10), Unlock(Wash), Workers(Wash, 1), Level(Wash, 5),

        Level(Wash, 25) with { Chest = RewardId.ChestTutorialL0CarWash }, Level(Gas, 15), new(earn_money, 45), Level(Gas, 25), Workers(Gas, 2),
        Unlock(Toilet), Level(Toilet, 30) with { Chest = RewardId.ChestTutorialL0Toilet }, Workers(Toilet, 1), new(serve_visitors, 25), Level(Gas, 45),

        Level(Gas, 50), Level(Wash, 50), Level(Toilet, 50), Workers(Toilet, 3) with { IsLinked = true }, new(serve_visitors, 80),
        new(upgrade_build_sum, 200), Level(Gas, 80), new(earn_money, 120), Level(Wash, 90), new(complete_lvl),
    ];

    /// <summary>Asks for what the model's player has just done, at moments that lie further apart the longer he plays.</summary>
    public static IReadOnlyList<Goal> Along(IReadOnlyList<Moment> moments)
    {
        List<Goal> goals = [Unlock(0), Workers(0, 1)];
        var stations = Enumerable.Range(0, moments[0].Levels.Length).ToArray();
        for (var turn = 0; goals.Count < Amount - 1; turn++)
        {
            var share = Math.Pow((double)goals.Count / (Amount - 1), 2.2) * .9;
            var now = moments.First(moment => moment.Time >= share * moments[^1].Time);
            if (stations.Where(station => now.Levels[station] > 0).Select(Unlock).Except(goals).FirstOrDefault() is { } news)
            {
                goals.Add(news);
                turn--;
            }
            else if (Candidates(Turns[turn % Turns.Length], now).FirstOrDefault(IsNew) is { } goal)
                goals.Add(goal);
        }

        return [.. goals, new(complete_lvl)];

        // The station that was asked least of comes first.
        IEnumerable<Goal> Candidates(QuestUniqueType type, Moment now) => type switch
        {
            upgrade_spec_build => stations.Select(station => Level(station, now.Levels[station] / 5 * 5)).OrderBy(Asked),
            add_station_employee => stations.Select(station => Workers(station, now.Workers[station])).OrderBy(Asked),
            upgrade_build_sum => [new(type, now.Levels.Sum() / 10 * 10)],
            serve_visitors => [new(type, 5 * now.Workers.Sum())],
            earn_money => [new(type, 30 + 4 * goals.Count)],
            _ => [new(type, 1 + goals.Count / QuestNumbers.QuestsInChapter)],
        };

        int Asked(Goal goal) => goals.Where(other => other.Type == goal.Type && other.Station == goal.Station).Select(other => other.Amount).DefaultIfEmpty().Max();

        bool IsNew(Goal goal) => goal.Amount > Asked(goal);
    }

    static Goal Unlock(int station) => new(unlock_spec_building, 1, station);

    static Goal Level(int station, int level) => new(upgrade_spec_build, level, station);

    static Goal Workers(int station, int amount) => new(add_station_employee, amount, station);
}
