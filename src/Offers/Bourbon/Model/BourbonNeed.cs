using R3;

namespace Offers;

/// <summary>What the managers of the running level still take until each of its businesses runs by itself, also when it is renovated.</summary>
public sealed class BourbonNeed(MManagers managers, LevelBalanceService balance, ILevelFacts facts, IManagerLevelCurve curve, GameStats stats)
{
    /// <summary>The player has more bourbon, or less.</summary>
    public Observable<int> Changed => stats.Get(RewardId.CurrencyBourbon).Balance;

    public int Held => stats.Get(RewardId.CurrencyBourbon).CurrentAmount;

    /// <summary>Below zero: the player has more than enough.</summary>
    public int Missing => FindPromotions().Sum(promotion => promotion.Bourbon) - Held;

    /// <summary>Somebody whom this much more would bring where he is needed; the dearest of them, or else the cheapest of all.</summary>
    public Promotion? FindNext(int more)
    {
        Promotion[] open = [.. FindPromotions().Where(promotion => promotion is { Card: not null, Bourbon: > 0 })];
        return open.Where(promotion => promotion.Bourbon <= Held + more).MaxBy(promotion => promotion.Bourbon) ?? open.MinBy(promotion => promotion.Bourbon);
    }

    /// <summary>Each manager helps at one business. The rarest are given away first.</summary>
    IReadOnlyList<Promotion> FindPromotions()
    {
        var free = managers.Inventory.Cards.ToList();
        var promotions = new List<Promotion>();
        foreach (var (type, asked) in facts.Stations.Select(station => (station.Type, balance.ManagerBalance.GetCurrentAutomatisationParameters(station.Type, renovated: true)))
            .OrderByDescending(station => station.Item2.Rarity))
        {
            var card = free.Where(card => card.Config.HasStationType(ManagersConfig.GetCorrespondingType(type)) && card.CanAutomateByRarity(asked.Rarity))
                .OrderByDescending(card => card.Config.Rarity).MinBy(card => curve.GetCurrencyToManagerUpgrade(card));
            free.Remove(card!);
            var bourbon = 0;
            // A legend needs no levels for it.
            for (var level = (card?.Level ?? 0) + 1; card?.CanAutomate(asked) != true && level <= asked.Level; level++)
                bourbon += curve.GetCurrencyToManagerUpgrade(level, asked.Rarity);
            promotions.Add(new(card, asked.Level, bourbon));
        }
        return promotions;
    }
}

/// <param name="Card">Null: the player has nobody for the business yet.</param>
/// <param name="Level">Where he is needed, from 0.</param>
/// <param name="Bourbon">What it takes to get there.</param>
public sealed record Promotion(ManagerCard? Card, int Level, int Bourbon);
