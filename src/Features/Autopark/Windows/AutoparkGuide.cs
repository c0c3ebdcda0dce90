namespace Features;

/// <summary>Leads collectors of cars from quests about the vault to their car park, or to the chests if the quest asks for new cars.</summary>
sealed class AutoparkGuide(MUI ui, FeatureGates gates, CarsSection wares, IEnumerable<IShop> shops) : IQuestGuide
{
    public bool LeadsTo(QuestPlace place) => place == QuestPlace.Vault && gates.Of("autopark").IsOpen;

    public void ShowGuide(Quest quest)
    {
        if (quest.Definition.Type == QuestUniqueType.summon_vault_c && wares.IsAvailable && shops.Only() is { IsOpen: true } shop)
        {
            shop.Show(wares.Place);
            ui.ShowWindowByFade<CarChestBuyPopup>();
        }
        else
            ui.ShowWindowByFade<AutoparkInventoryScreen>();
    }
}
