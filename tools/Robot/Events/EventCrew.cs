using Engine;
using Game;

namespace Robot;

/// <summary>Looks after the managers of an event. They work as soon as they are found, and only have to be raised.</summary>
sealed class EventCrew : ICrew
{
    public void Tend(Scope level)
    {
        var (inventory, upgrades, curve) = (level.Get<MManagersInventory>(), level.Get<ManagerUpgrades>(), level.Get<IManagerLevelCurve>());
        if (inventory.Cards.Where(upgrades.CanUpgrade).MinBy(card => curve.GetCurrencyToManagerUpgrade(card)) is { } cheapest)
            upgrades.TryUpgrade(cheapest);
    }
}
