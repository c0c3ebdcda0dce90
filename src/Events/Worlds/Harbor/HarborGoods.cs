namespace Events;

/// <summary>What only the harbor gives.</summary>
sealed class HarborGoods : EventGoods
{
    protected override IEnumerable<(RewardId, RewardLook)> Coins =>
    [
        (RewardId.CurrencySlotMachineTokenMafia, Rare(HarborIcons.Chip, "harbor_chips")),
        (RewardId.CurrencyManagerCurrencyMafia, Rare(Icon.Favour, "Crime_Manager_Currency")),
    ];

    protected override IEnumerable<LootBoxData> Chests =>
    [
        .. OfLevel("mafia", RewardContext.LevelEventMafia),
        new EventLegendaryLootBoxData(LootBoxType.mafia_legendary, "chest_mafia_legendary", LevelEventType.EmpireOfCrime, "manager_legendary_4"),
    ];
}
