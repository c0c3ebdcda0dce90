using Game;
using static Game.QuestUniqueType;

namespace Balance;

/// <summary>The quests of an event's level: three lines that run side by side, about its businesses, their levels, and its visitors.</summary>
sealed class EventQuests(EventNumbers level)
{
    /// <summary>Tokens that a quest brings. Six quests in a run bring some, which makes 30 a day.</summary>
    const int Tokens = 20;

    const int Lines = 3, QuestsInLine = 8;

    static readonly int[] Visitors = [10, 25, 50, 75, 100, 150, 200, 300];

    public IEnumerable<object> Rows =>
        from line in Enumerable.Range(0, Lines) from quest in Enumerable.Range(0, QuestsInLine)
        let goal = GetGoal(line, quest)
        select new
        {
            Pref = $"{level.Target.Name}_{line}_{quest}", Type = (int)goal.Type, ChapterIndex = line, Value = goal.Amount,
            Par0 = goal.IsAboutStation ? level.Target.Stations[goal.Station].ToString() : null, Par1 = goal.IsAboutStation ? null : "True",
        };

    /// <summary>The first quest of each line brings tokens for the machine, as each fourth does. The others pay a minute of the event's income, or a gem.</summary>
    public IEnumerable<object> Rewards =>
        from quest in Enumerable.Range(0, Lines * QuestsInLine)
        select (quest % 4) switch
        {
            0 => Balance.Rewards.Currency(level.Target.Token, Tokens),
            3 => Balance.Rewards.Gems(1),
            _ => Balance.Rewards.Of(RewardId.LevelEventInvestorMoney, RewardType.LevelEventInvestorMoney, "1"),
        };

    /// <summary>Each quest brings one of the event's chests besides.</summary>
    public IEnumerable<object> Chests =>
        Enumerable.Repeat(new { List = Enumerable.Repeat(level.Target.Chest("common"), QuestsInLine) }, Lines);

    Goal GetGoal(int line, int quest)
    {
        var stations = level.Target.Stations.Count;
        var station = quest * stations / QuestsInLine;
        // The first quest about a business asks for level 25, each further one for 25 more.
        var levels = 25 * (1 + Enumerable.Range(0, quest).Count(earlier => earlier * stations / QuestsInLine == station));
        return line switch
        {
            // Once all businesses stand, quests ask for levels of the last one.
            0 when quest < stations => new(unlock_spec_building, 1, quest),
            0 => new(upgrade_spec_build, 15 * (quest - stations + 1), stations - 1),
            1 => new(upgrade_spec_build, levels, station),
            _ => new(serve_visitors, Visitors[quest]),
        };
    }
}
