using Game;
using Robot;
using static Balance.FirstMinutes;
using static Game.QuestUniqueType;

namespace Balance;

/// <summary>What the quests of a level ask for. No quest but the very first asks for pins: a player with managers may never see one.</summary>
static class QuestGoals
{
    const int Amount = QuestNumbers.Chapters * QuestNumbers.QuestsInChapter;

    /// <summary>The place of the quest for serving visitors within each chapter.</summary>
    const int ServingPlace = 2;

    /// <summary>
    /// The quest for a card of the vault, from the third level on; on the second, players have only just met it. It asks for one only, for players
    /// who save their gems.
    /// </summary>
    const int CardPlace = 13;

    /// <summary>The quest for the levels of all businesses together, from the third level on. It counts alongside the one for serving visitors.</summary>
    const int SumPlace = 23;

    /// <summary>How many cars a finished business serves in a minute, on average.</summary>
    const int CarsAMinute = 11;

    /// <summary>The kinds of quests take turns, so that two of them seldom ask for the same at once.</summary>
    static readonly QuestUniqueType[] Turns =
    [
        upgrade_spec_build, add_station_employee, upgrade_spec_build, add_visitor, upgrade_spec_build, earn_money, add_station_employee, upgrade_spec_build,
        upgrade_build_sum,
    ];

    /// <summary>
    /// The part of a level's time that the long quest for serving visitors takes in each chapter, with a full house. It runs alongside the
    /// others. As no manager makes cars come faster, it keeps players with the best ones on the level for a third of its time.
    /// </summary>
    static readonly double[] ServingShares = [0, .1, .24];

    /// <summary>
    /// The first level, on which the lessons hang: the first three quests, and those of car wash and rest room up to their chests.
    /// Two quests that take their time keep Alex from coming on the heels of the car wash.
    /// </summary>
    public static IReadOnlyList<Goal> Opening { get; } =
    [
        new(hand_collection), Level(Gas, 3), Workers(Gas, 1), new(serve_visitors, 3), Level(Gas, 10),
        Unlock(Wash), Workers(Wash, 1), new(serve_visitors, 5), new(earn_money, 60), Level(Wash, 5),

        Level(Wash, 25) with { Chest = RewardId.ChestTutorialL0CarWash }, Level(Gas, 25), new(serve_visitors, 25),
        Unlock(Toilet), Workers(Toilet, 1), Level(Toilet, 30) with { Chest = RewardId.ChestTutorialL0Toilet },
        Level(Wash, 41), new(serve_visitors, 75), Level(Toilet, 46), Level(Gas, 50),

        Level(Toilet, 52), Level(Wash, 57), new(serve_visitors, 80), Level(Toilet, 66), Level(Gas, 70), Level(Wash, 76),
        Level(Gas, 80), new(upgrade_build_sum, 255) { Tool = RewardId.OrderRewardCrowbar, IsLinked = true }, Level(Toilet, 92) with { IsLinked = true }, new(complete_lvl),
    ];

    /// <summary>Asks for what the model's player has just done, at moments that lie further apart the longer he plays.</summary>
    public static IReadOnlyList<Goal> Along(IReadOnlyList<Moment> moments, LevelTarget target)
    {
        List<Goal> goals = [Unlock(0), Workers(0, 1)];
        var stations = Enumerable.Range(0, moments[0].Levels.Length).ToArray();
        for (var turn = 0; goals.Count < Amount - 1;)
        {
            var share = Math.Pow((double)goals.Count / (Amount - 1), 2.2) * .9;
            var now = moments.First(moment => moment.Time >= share * moments[^1].Time);
            var goal = goals.Count % QuestNumbers.QuestsInChapter == ServingPlace
                ? Serve(ServingShares[goals.Count / QuestNumbers.QuestsInChapter] * target.Minutes * CarsAMinute * stations.Length)
                : (target.Days >= 2 ? Aside(now) : null)
                    ?? stations.Where(station => now.Levels[station] > 0).Select(Unlock).Except(goals).FirstOrDefault()
                    ?? Candidates(Turns[turn++ % Turns.Length], now).FirstOrDefault(IsNew);
            if (goal is not null)
                goals.Add(goal);
        }
        return [.. goals, new(complete_lvl)];

        // These take no turn.
        Goal? Aside(Moment now) => goals.Count switch
        {
            CardPlace => new(summon_vault_c),
            SumPlace => Candidates(upgrade_build_sum, now).Single(),
            _ => null,
        };

        // The station that was asked least of comes first.
        IEnumerable<Goal> Candidates(QuestUniqueType type, Moment now) => type switch
        {
            upgrade_spec_build => stations.Select(station => Level(station, now.Levels[station] / 5 * 5)).OrderBy(Asked),
            add_station_employee => stations.Select(station => Workers(station, now.Workers[station])).OrderBy(Asked),
            upgrade_build_sum => [new(type, now.Levels.Sum() / 10 * 10)],
            earn_money => [new(type, 30 + 4 * goals.Count)],
            _ => [new(type, 1 + goals.Count / QuestNumbers.QuestsInChapter)],
        };

        int Asked(Goal goal) =>
            goals.Where(other => other.Type == goal.Type && other.Station == goal.Station).Select(other => other.Amount).DefaultIfEmpty().Max();

        bool IsNew(Goal goal) => goal.Amount > Asked(goal);
    }

    static Goal Serve(double cars) => new(serve_visitors, Math.Max(5, (int)Math.Round(cars / 50) * 50));

    public static Goal Unlock(int station) => new(unlock_spec_building, 1, station);

    static Goal Level(int station, int level) => new(upgrade_spec_build, level, station);

    public static Goal Workers(int station, int amount) => new(add_station_employee, amount, station);
}
