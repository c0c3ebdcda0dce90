using System.Globalization;

namespace Features;

/// <summary>Earlier versions saved of a letter only who had written it, and about what. Its texts and gifts follow from that.</summary>
static class EarlierLetters
{
    /// <summary>Numbered as they are saved.</summary>
    enum SourceType { New = -1, Update, ScriptedMail, NewManagers, FuelOrders, VipManager, Expeditions }

    /// <summary>Null for a letter that this version doesn't know.</summary>
    public static LocalLetter? Find(SavedLetter saved, MRemoteConfig remote) => (SourceType)saved.SourceType switch
    {
        SourceType.Update => UpdateNotes.Find(saved.AdditionalData),
        SourceType.ScriptedMail => ScriptedMailsConfig.From(remote).Mails.FirstOrDefault(mail => mail.Id == saved.AdditionalData)?.ToLetter(),
        SourceType.FuelOrders =>
            new("fuel_orders_compensation", "orders_closed_letter_title", "orders_closed_letter", Gems(saved.AdditionalData)) { Sender = Cast.Rusty.Name },
        SourceType.VipManager => new("vip_manager_welcome", "vip_manager_title", "vip_manager_letter", []) { Kind = "vip_manager" },
        SourceType.Expeditions => new("expeditions_closed_compensation", "expeditions_closed_title", "expeditions_closed_text", Gems(saved.AdditionalData)),
        _ => null,
    };

    static Reward[] Gems(string amount) => int.TryParse(amount, CultureInfo.InvariantCulture, out var gems) && gems > 0
        ? [new(RewardId.CurrencyGem, RewardType.Currency, gems)]
        : [];
}
