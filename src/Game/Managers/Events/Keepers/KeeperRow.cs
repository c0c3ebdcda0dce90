namespace Game;

/// <summary>The manager's place in the window of his business: who he is, what he brings, and the way to him.</summary>
sealed class KeeperRow(Keeper keeper, Label name, Label facts, KitButton visit) : Component
{
    MManagersInventory _inventory;
    ManagerUpgrades _upgrades;
    Keepers _keepers;

    void Construct(MManagersInventory inventory, ManagerUpgrades upgrades, Keepers keepers) => (_inventory, _upgrades, _keepers) = (inventory, upgrades, keepers);

    protected override void OnCreate()
    {
        var card = _inventory.GetManagerCard(keeper.Manager.ID);
        name.Text = keeper.Manager.Name;
        facts.SetText(card is null ? "keeper_missing" : "manager_facts", _inventory.GetTotalMultiplier(keeper.Business.Station).Times(),
            Letters.Verdict((keeper.Automates(card) ? "auto_on" : "auto_off").Localized(), keeper.Automates(card)));
        var canUpgrade = card is not null && _upgrades.CanUpgrade(card);
        (visit.Text, visit.Look) = (card is null ? "keeper_find" : canUpgrade ? "keeper_look" : "keeper_meet", canUpgrade ? Look.Green : Look.Blue);
        foreach (var button in Node.All<Button>())
            button.Clicked += Leave;
    }

    void Leave()
    {
        Node.GetInParents<Window>()!.CloseByFade();
        _keepers.Visit(keeper);
    }
}

partial class Kit
{
    internal Node KeeperRow(Keeper keeper)
    {
        var (name, facts, visit) = (Value("", Letters.Value(51)), Hint(""), Button(Look.Blue, "keeper_meet").Sized(290, 112));
        var row = Card(169, KeeperFace(keeper), Space(8), Column(2, name, facts).Aligned(Corner.Left).Grow(), visit);
        row.Node.Add(new KeeperRow(keeper, name, facts, visit));
        return row;
    }
}
