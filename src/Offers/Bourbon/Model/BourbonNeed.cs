using R3;

namespace Offers;

/// <summary>How much bourbon the level's managers still need until each business runs by itself, also after its renovation.</summary>
public sealed class BourbonNeed(MManagers managers, LevelBalanceService balance, ILevelFacts facts, IManagerLevelCurve curve, GameStats stats)
{
    /// <summary>Fires with the player's stock of bourbon.</summary>
    public Observable<int> Changed => stats.Get(RewardId.CurrencyBourbon).Balance;

    public int Held => stats.Get(RewardId.CurrencyBourbon).CurrentAmount;

    /// <summary>Below zero: the player has more than enough.</summary>
    public int Missing => FindPromotions().Sum(promotion => promotion.Bourbon) - Held;

    /// <summary>
    /// The manager to whom this much more bourbon would give the level that his business asks for: the dearest such, or else the cheapest of
    /// all.
    /// </summary>
    public Promotion? FindNext(int more)
    {
        Promotion[] open = [.. FindPromotions().Where(promotion => promotion is { Card: not null, Price: > 0 })];
        return open.Where(promotion => promotion.Price <= Held + more).MaxBy(promotion => promotion.Price) ?? open.MinBy(promotion => promotion.Price);
    }

    /// <summary>
    /// For each business the manager who needs the least for it. Each of them can help at one only, so businesses that ask for the rarest choose
    /// first.
    /// </summary>
    IReadOnlyList<Promotion> FindPromotions()
    {
        var free = managers.Inventory.Cards.ToList();
        var promotions = new List<Promotion>();
        foreach (var (type, asked) in facts.Stations.Select(station => (station.Type, Asked: balance.ManagerBalance.GetCurrentAutomatisationParameters(station.Type, renovated: true)))
            .OrderByDescending(station => station.Asked.Rarity))
        {
            var card = free.Where(card => card.Config.HasStationType(ManagersConfig.GetCorrespondingType(type)) && card.CanAutomateByRarity(asked.Rarity))
                .OrderByDescending(card => card.Config.Rarity).MinBy(card => curve.GetCurrencyToManagerUpgrade(card));
            free.Remove(card!);
            var (bourbon, price) = (0, 0);
            // A legend can run the business at any level.
            for (var level = (card?.Level ?? 0) + 1; card?.CanAutomate(asked) != true && level <= asked.Level; level++)
            {
                bourbon += curve.GetCurrencyToManagerUpgrade(level, asked.Rarity);
                price += curve.GetCurrencyToManagerUpgrade(level, card?.Config.Rarity ?? asked.Rarity);
            }
            promotions.Add(new(card, asked.Level, bourbon, price));
        }
        return promotions;
    }
}

/// <param name="Card">Null: the player has nobody for the business yet.</param>
/// <param name="Level">The level that the business asks for, from 0.</param>
/// <param name="Bourbon">What it would take if he were only as rare as the business asks. Barrels are measured by it.</param>
/// <param name="Price">What it takes to bring him to that level.</param>
public sealed record Promotion(ManagerCard? Card, int Level, int Bourbon, int Price);
