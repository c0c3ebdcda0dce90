using Game;
using static Game.QuestUniqueType;

namespace Balance;

/// <summary>The quests of events that are played beside the campaign. They pay in the event's own currency.</summary>
static class QuestsBeside
{
    /// <summary>All quests, by the names of their documents. Those of the saucers pay for five steps of the saucers' pass a day.</summary>
    public static IEnumerable<(string Name, object Document)> All =>
    [
        ("space_invaders_quests", Of("space_invaders", RewardId.CurrencySpaceInvadersToken,
            (log, 1, 50), (serve_visitors, 150, 50), (play_game, 900, 100), (claim_offline, 2, 50), (watch_ad, 3, 100), (push_employee, 10, 50),
            (get_lvl_stars, 1, 50), (spend_gems, 10, 50))),
        // These two last for the four days of a run. The first job is done as soon as the player comes, and pays for most of his first visit.
        ("card_madness_quests", Of("card_madness", RewardId.CurrencyCardMadnessToken, loops: 4,
            (log, 1, 50), (get_free_chest_in_shop, 1, 2), (serve_visitors, 100, 2), (watch_ad, 2, 2), (get_lvl_stars, 1, 2))),
        ("victors_backyard_quests", Of("victors_backyard", RewardId.CurrencyShovel, loops: 20,
            (log, 1, 69), (serve_visitors, 50, 1), (upgrade_any_build, 5, 1), (get_lvl_stars, 1, 1))),
    ];

    static object Of(string name, RewardId currency, params (QuestUniqueType, int, int)[] quests) => Of(name, currency, loops: 0, quests);

    static object Of(string name, RewardId currency, int loops, params (QuestUniqueType Type, int Amount, int Reward)[] quests) => new
    {
        _version = 1,
        _codeVersion = 0,
        _quests = quests.Select(quest => new
        {
            Pref = $"{name}_{quest.Type}", Type = (int)quest.Type, Value = quest.Amount,
            BigBossValue = quest.Type == watch_ad ? quest.Amount / 2 : (int?)null, Par1 = "True", Par5 = loops > 0 && quest.Type != log ? $"{loops}" : null,
        }),
        _rewards = quests.Select(quest => Rewards.Currency(currency, quest.Reward)),
    };
}
