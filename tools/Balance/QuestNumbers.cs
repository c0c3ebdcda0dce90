using System.Security.Cryptography;
using System.Text;
using Game;
using static Game.QuestUniqueType;

namespace Balance;

/// <summary>What a quest asks for.</summary>
/// <param name="Station">Its place in build order.</param>
/// <param name="Amount">Of money to be earned: seconds of income.</param>
sealed record Goal(QuestUniqueType Type, int Amount = 1, int Station = 0)
{
    /// <summary>What it brings instead of money or gems.</summary>
    public RewardId? Chest { get; init; }

    /// <summary>Comes only when the quest before it is collected, and stands out.</summary>
    public bool IsLinked { get; init; }

    public bool IsAboutStation => Type is unlock_spec_building or upgrade_spec_build or add_station_employee;

    /// <summary>What only counts happens alongside everything else.</summary>
    public bool IsReached(Moment moment) => Type switch
    {
        unlock_spec_building or upgrade_spec_build => moment.Levels[Station] >= Amount,
        add_station_employee => moment.Workers[Station] >= Amount,
        upgrade_build_sum => moment.Levels.Sum() >= Amount,
        _ => true,
    };
}

/// <summary>The quests of a level as its document has them. Each pays some seconds of what the level earns when it is done.</summary>
sealed class QuestNumbers
{
    public const int Chapters = 3, QuestsInChapter = 10;
    const int GemsEvery = 5;

    readonly int _level;
    readonly IReadOnlyList<StationType> _stations;
    readonly List<(Goal Goal, double Income)> _quests = [];

    public QuestNumbers(int level, IReadOnlyList<StationType> stations, IReadOnlyList<Moment> moments)
    {
        (_level, _stations) = (level, stations);
        var income = 0.0;
        foreach (var goal in level == 0 ? QuestGoals.Opening : QuestGoals.Along(moments))
            _quests.Add((goal, income = Math.Max(income, (goal.Type == complete_lvl ? moments[^1] : moments.First(goal.IsReached)).Income)));
    }

    public IEnumerable<object> Rows => _quests.Select((quest, index) => new
    {
        Pref = Key(index),
        Type = (int)quest.Goal.Type,
        ChapterIndex = index / QuestsInChapter,
        Value = quest.Goal.Type == earn_money ? 0 : quest.Goal.Amount,
        Par0 = quest.Goal.IsAboutStation ? _stations[quest.Goal.Station].ToString() : null,
        Par1 = quest.Goal.Type is serve_visitors or earn_money or add_visitor ? "True" : null,
        MoneyStr = quest.Goal.Type == earn_money ? Round(quest.Goal.Amount * quest.Income) : null,
    });

    public IEnumerable<object> QuestRewards => _quests.Select((quest, index) =>
        quest.Goal.Chest is { } chest ? Chest(chest)
        : quest.Goal.IsLinked ? Gems(10)
        // The money of a level is worth nothing once it is done.
        : (index + 1) % GemsEvery == 0 ? Gems(2 + index / QuestsInChapter)
        : Money(quest.Income, 30 + 15 * (index % 3)));

    public IEnumerable<object> Links =>
        from index in Enumerable.Range(0, _quests.Count) where _quests[index].Goal.IsLinked select new { QuestId = Key(index), LinkedTo = Key(index - 1), Special = true };

    /// <summary>No chest comes before the player has met his first manager.</summary>
    public IEnumerable<object> ChapterRewards => _level == 0
        ?
        [
            Money(_quests[2].Income, 60), Money(_quests[6].Income, 60), Gems(10),
            Gems(5), Money(_quests[16].Income, 90), Chest(RewardId.ChestSubChapter0),
            Chest(RewardId.ChestSubChapter0), Gems(10), Chest(RewardId.ChestSubChapter1),
        ]
        :
        [
            Chest(RewardId.ChestSubChapter0), Gems(5), Chest(RewardId.ChestSubChapter1),
            Chest(RewardId.ChestSubChapter0), Gems(10), Chest(RewardId.ChestSubChapter1),
            Chest(RewardId.ChestSubChapter0), Gems(15), Chest(RewardId.ChestRare),
        ];

    /// <summary>The same at every run: saves know a quest by it.</summary>
    string Key(int index) => $"Level_Quest_{new Guid(MD5.HashData(Encoding.UTF8.GetBytes($"level {_level} quest {index}")))}";

    static object Money(double income, int seconds) => Rewards.Of(RewardId.Money, RewardType.Money, Round(income * seconds));

    static object Gems(int amount) => Rewards.Of(RewardId.CurrencyGem, RewardType.Currency, $"{amount}");

    static object Chest(RewardId chest) => Rewards.Of(chest, RewardType.Chest, "1");

    /// <summary>Two digits are easier to aim at than three.</summary>
    static string Round(double money) => Math.Round(double.Parse(money.ToString("G2"))).ToPrettyString();
}
