using System.Globalization;
using R3;

namespace Stories;

/// <summary>
/// Sells the top secret drawers of a state. Gems for clues that were found come with the purchase; the other drawers open one by one, with their
/// clues.
/// </summary>
public sealed class EvidencePass(Evidence evidence, GameStats stats, RewardService rewards) : ISeller
{
    /// <summary>Names the purchase in the event log, and for payments that come late.</summary>
    const string Name = "evidence_battle_pass";

    string ISeller.Name => Name;

    /// <summary>Drawers whose clues were found, so that their gems come with the purchase.</summary>
    public IReadOnlyList<Drawer> Now => [.. evidence.Drawers.Where(drawer => evidence[drawer] == DrawerState.Locked)];

    public Deal Deal => new(evidence.Case.ProductId, "evidence")
    {
        Seller = Name, Offer = Name, Bundle = $"{evidence.Case.State}".ToLowerInvariant(),
        Rewards = [Gems(evidence.GetPlainGems(Now))],
        Details = string.Create(CultureInfo.InvariantCulture, $"{stats.LevelNumber}/{string.Join(',', Now.Select(drawer => drawer.Step))}"),
    };

    /// <summary>If the payment comes after the end of the state, its drawers are gone. Then the player gets all gems that were in them.</summary>
    bool ISeller.OnSold(Purchase purchase)
    {
        var (level, paid) = Read(purchase.Deal.Details);
        if (level / Campaign.LevelsInState == stats.LevelNumber / Campaign.LevelsInState)
        {
            evidence.Note([.. paid.Select(step => new Drawer(step, IsSecret: true))]);
            Case.OpenSecrets(level);
            evidence.Tell();
        }
        else
            rewards.ApplyRewardImmediate(Gems(evidence.GetRewards(Case.On(level), isSecret: true).Where((_, step) => !paid.Contains(step)).Sum(reward => (int)reward.GetRawAmount().GetValue())).AsBought());
        return true;
    }

    static Reward Gems(int amount) => new(RewardId.CurrencyGem, RewardType.Currency, amount, RewardSource.EvidenceBattlePass);

    static (int Level, int[] Paid) Read(string details)
    {
        var (level, steps) = details.Split('/') is [var first, var rest] ? (first, rest) : ("0", "");
        return (int.Parse(level, CultureInfo.InvariantCulture), [.. steps.Split(',', StringSplitOptions.RemoveEmptyEntries).Select(step => int.Parse(step, CultureInfo.InvariantCulture))]);
    }
}
