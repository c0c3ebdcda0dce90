using System.Globalization;

namespace Game;

/// <summary>What an author says about a quest. It never changes: each run of the quest is made from it anew.</summary>
/// <param name="PrefsKey">Tells the quest from all others, in saves too.</param>
public sealed record QuestDefinition(string PrefsKey, QuestUniqueType Type, double Amount, Reward Reward)
{
    /// <summary>What the kind has to know besides: a station, an event, a booster or a group of managers by its name, or "True".</summary>
    public string Subject { get; init; } = "";

    /// <summary>Above 1, the quest begins anew after its reward, until it was done so often.</summary>
    public int Loops { get; init; }

    /// <summary>Nothing counts before the player has seen the quest.</summary>
    public bool StartWhenVisible { get; init; }

    /// <summary>The key of the quest whose reward comes first; empty when there is none.</summary>
    public string LinkedQuest { get; init; } = "";

    /// <summary>Comes besides the reward.</summary>
    public Reward? Chest { get; init; }

    /// <summary>Stands out on the screen, as soon as the quest is done that it is linked to.</summary>
    public bool Special { get; init; }

    /// <summary>Above 0, the ads that a big boss has to watch.</summary>
    public double BigBossAmount { get; init; }

    public static QuestDefinition Of(LevelQuestData row, Reward reward)
    {
        var type = (QuestUniqueType)row.Type;
        // "4.1M" is read as a hair less, and would be shown as 4.09M.
        var amount = type == QuestUniqueType.earn_money ? Math.Round(DoubleConverter.PrettyStringToDouble(row.MoneyStr)) : row.Value;
        return new(row.Pref, type, amount, reward)
        {
            Subject = type switch
            {
                QuestUniqueType.use_all_profit => row.Par2,
                QuestUniqueType.upgrade_lvl_ev_manager => row.Par4,
                _ => row.Par0,
            },
            BigBossAmount = row.BigBossValue,
            StartWhenVisible = bool.TryParse(row.Par1, out var waits) && waits,
            Loops = int.TryParse(row.Par5, CultureInfo.InvariantCulture, out var loops) ? loops : 0,
        };
    }
}
