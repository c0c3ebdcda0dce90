using System.Security.Cryptography;
using System.Text;
using Game;
using Robot;
using static Balance.Rewards;
using static Game.QuestUniqueType;

namespace Balance;

/// <summary>The quests of a level as its document has them. Each pays some seconds of what the level earns when it is done.</summary>
sealed class QuestNumbers
{
    public const int Chapters = 3, QuestsInChapter = 10;
    const int GemsEvery = 5;

    /// <summary>Quests that bring half a shelf of things for fuel orders, in place of the smallest sums of money.</summary>
    static readonly Dictionary<int, (RewardId Reagent, int Amount)> Reagents = new()
    {
        [6] = (RewardId.OrderReagentOctane, 20), [12] = (RewardId.OrderReagentCactus, 12), [15] = (RewardId.OrderReagentWd, 8),
        [18] = (RewardId.OrderReagentOctane, 20), [21] = (RewardId.OrderReagentTitan, 5), [27] = (RewardId.OrderReagentZone51, 3),
    };

    readonly LevelTarget _level;
    readonly IReadOnlyList<StationType> _stations;
    readonly List<(Goal Goal, double Income)> _quests = [];

    public QuestNumbers(LevelNumbers level)
    {
        (_level, _stations) = (level.Target, level.Stations);
        var moments = level.Model.Moments;
        var reached = moments[0];
        foreach (var goal in level.IsVeryFirst ? QuestGoals.Opening : QuestGoals.Along(moments, level.Target))
            _quests.Add((goal, (reached = goal.FindIn(moments) ?? reached).Income));
    }

    public IEnumerable<object> Rows => InOrder(_quests.Select((quest, index) => new
    {
        Pref = Key(index),
        Type = (int)quest.Goal.Type,
        ChapterIndex = index / QuestsInChapter,
        Value = quest.Goal.Type == earn_money ? 0 : quest.Goal.Amount,
        Par0 = quest.Goal.IsAboutStation ? _stations[quest.Goal.Station].ToString() : null,
        Par1 = quest.Goal.Type is serve_visitors or earn_money or add_visitor ? "True" : null,
        MoneyStr = quest.Goal.Type == earn_money ? Round(quest.Goal.Amount * quest.Income) : null,
    }));

    public IEnumerable<object> QuestRewards => InOrder(_quests.Select((quest, index) =>
        quest.Goal.Chest is { } chest ? Chest(chest)
        : quest.Goal.Tool is { } tool ? Of(tool, RewardType.Order, "1")
        : _level.Number > 0 && Reagents.TryGetValue(index, out var jar) ? Of(jar.Reagent, RewardType.Order, $"{jar.Amount}")
        : quest.Goal.IsLinked ? Gems(10)
        // The last quests of a level don't pay money, which is worth nothing once the level is done.
        : (index + 1) % GemsEvery == 0 ? Gems(2 + index / QuestsInChapter)
        : Money(quest.Income, _level.Number > 0 ? 30 + 15 * (index % 3) : FirstMinutes.GetQuestSeconds(index))));

    public IEnumerable<object> Links =>
        from index in Enumerable.Range(0, _quests.Count) where _quests[index].Goal.IsLinked
        select new { QuestId = Key(index), LinkedTo = Key(index - 1), Special = true };

    /// <summary>No chest comes before the player has met his first manager.</summary>
    public IEnumerable<object> ChapterRewards => _level.Number == 0
        ?
        [
            Money(_quests[2].Income, 60), Gems(5), Gems(10),
            Gems(5), Money(_quests[16].Income, 30), Chest(RewardId.ChestSubChapter0),
            Chest(RewardId.ChestSubChapter0), Gems(10), Chest(RewardId.ChestSubChapter1),
        ]
        :
        [
            Chest(RewardId.ChestSubChapter0), Gems(5), Chest(RewardId.ChestSubChapter1),
            Chest(RewardId.ChestSubChapter0), Gems(10), Chest(RewardId.ChestSubChapter1),
            Chest(RewardId.ChestSubChapter0), Gems(15), Chest(RewardId.ChestRare),
        ];

    /// <summary>
    /// On the second level, no lesson says any more that a business without a worker only takes cars from the others, so the quest for him comes earlier.
    /// It keeps its key and its reward: levels that have begun go on as they were.
    /// </summary>
    IEnumerable<object> InOrder(IEnumerable<object> made)
    {
        var rows = made.ToList();
        if (_level.Number == 1)
        {
            var late = _quests.FindIndex(quest => quest.Goal == QuestGoals.Workers(1, 1));
            var moved = rows[late];
            rows.RemoveAt(late);
            rows.Insert(_quests.FindIndex(quest => quest.Goal == QuestGoals.Unlock(1)) + 1, moved);
        }
        return rows;
    }

    /// <summary>The quest's key in the saves. It has to be the same each time that this program runs.</summary>
    string Key(int index) => $"Level_Quest_{new Guid(MD5.HashData(Encoding.UTF8.GetBytes($"level {Name} quest {index}")))}";

    /// <summary>
    /// The level's name within the keys. They were made when a round had six levels, so the first level of the second round is still "6".
    /// </summary>
    string Name => _level switch
    {
        { Round: 1, Index: 0 } => "6",
        { Number: < 6 } => $"{_level.Number}",
        _ => $"{_level.Round}_{_level.Index}",
    };

    static object Money(double income, int seconds) => Of(RewardId.Money, RewardType.Money, Round(income * seconds));

    /// <summary>Two digits are easier to aim at than three.</summary>
    static string Round(double money) => Math.Round(double.Parse(money.ToString("G2"))).ToPrettyString();
}
