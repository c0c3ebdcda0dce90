namespace Offers;

/// <summary>Knows for each station who could collect its income by himself, and what he still lacks for that.</summary>
public sealed class ManagerContextOfferCalculator(
    StationCrews crews, MManagers managers, MLevelStats level, ILevelFacts facts, ManagerUpgrades upgrades, IManagerLevelCurve curve)
{
    /// <summary>The dearest such offer on the level; of equals, that of the older business.</summary>
    public ManagerContextOfferEntry? FindDearest() => facts.Stations.Select(Find).OfType<ManagerContextOfferEntry>().MaxBy(entry => entry.GemPrice);

    /// <summary>None for a station that isn't built, runs by itself already, or asks for a manager whom gems don't buy.</summary>
    public ManagerContextOfferEntry? Find(StationId station)
    {
        if (level.Stats.TryGetStat(station) is not { UpgradedLevelNumber.Value: > 0 } || crews.Of(station) is not { IsAutomated: false } crew)
            return null;
        var (asked, trade) = (crew.Requirement, ManagersConfig.GetCorrespondingType(station.Type));
        var card = FindNearest(crew.Managers) ?? FindNearest(managers.Inventory.Cards);
        var manager = card?.Config ?? managers.Inventory.GetUnlockedNotFoundCards()
            .FirstOrDefault(config => config.Rarity == ManagerRarity.Epic && asked.Rarity <= ManagerRarity.Epic && config.CanBeSelected(trade));
        return manager is null ? null : new(station, manager, card, asked.Level, CostOf(card, manager));

        ManagerCard? FindNearest(IEnumerable<ManagerCard> cards) => cards.Where(Suits).MinBy(card => StepsOf(card, card.Config).Sum(BourbonFor));

        // Legends aren't sold for gems, and a manager who works at another station stays there.
        bool Suits(ManagerCard card) => card.Config.CanBeSelected(trade) && card.CanAutomateByRarity(asked.Rarity) && card.Config.Rarity <= ManagerRarity.Epic
            && (managers.GetStationOf(card) ?? station) == station;

        IEnumerable<(int Level, ManagerRarity Rarity)> StepsOf(ManagerCard? card, ManagerCardConfig config)
        {
            for (var next = card?.Level + 1 ?? 0; next <= asked.Level; next++)
                yield return (next, config.Rarity);
        }

        int BourbonFor((int Level, ManagerRarity Rarity) step) => curve.GetCurrencyToManagerUpgrade(step.Level, step.Rarity);

        ManagerUpgradeCost CostOf(ManagerCard? card, ManagerCardConfig config)
        {
            var (steps, currency) = (StepsOf(card, config).ToArray(), upgrades.Currency);
            return new(
                new(ManagerResourceType.Duplicates, card?.Duplicates ?? 0, steps.Sum(step => curve.GetCardsToManagerUpgrade(step.Level, step.Rarity)),
                    curve.GetMissingCardCoefficient(config.Rarity)),
                new(currency.UpgradeResourceType, currency.CurrencyReactiveProperty.CurrentValue, steps.Sum(BourbonFor), currency.MissingCoefficient));
        }
    }
}
