namespace Game;

public sealed partial class MAnalytics
{
    public void OnManagerUpgraded(ManagerCard card, float income) => Send("upgrade_manager_card",
        ("manager_card_id", card.Config.ID), ("rarity", $"{card.Config.Rarity}"), ("level", card.Level), ("income", income),
        ("duplicate_card_count", card.Duplicates));

    public void OnManagerUpgradeDeficit(string id, ManagerUpgradeCost cost, int gems, ManagerSelectNextStepType nextStep) => Send("manager_upgrade_deficit",
        ("manager_card_id", id), ("bourbon_balance", cost.Currency.Held), ("bourbon_deficit", cost.Currency.Deficit),
        ("gems_balance", gems), ("gems_deficit", Math.Max(0, cost.Gems - gems)), ("card_balance", cost.Duplicates.Held),
        ("card_deficit", cost.Duplicates.Deficit),
        ("next_step", $"{nextStep}"), ("resource_type", $"{cost.Currency.Type}"));

    /// <param name="slot">From 0.</param>
    public void OnManagerAssignment(StationType station, ManagerCard card, int slot, bool auto, float totalIncome, float managerIncome) =>
        Send("assigment_manager_station",
        ("station_id", $"{station}"), ("manager_card_id", card.Config.ID), ("slot_number", slot), ("rarity", $"{card.Config.Rarity}"), ("level", card.Level),
        ("auto", $"{auto}"), ("total_income", totalIncome), ("manager_income", managerIncome));
}
