using System.Numerics;
using R3;

namespace Features;

/// <summary>Now and then a new star of a business brings gems.</summary>
sealed class StarGems(VaultDice dice, RewardService rewards, ICurrentLevel current, MPool pool, MUI ui, Linker level)
{
    const int Amount = 3;

    /// <summary>Moves the words away from the star, which stands at the edge of its window, where they find no room.</summary>
    static readonly Vector2 Aside = new(-170, 60);

    public void OnAwake()
    {
        foreach (var business in current.Level.Node.All<BuildingComponent>())
            level.Own(business.StarReceived.Subscribe(_ =>
            {
                if (!dice.Strikes(VaultStats.StationReward, business.Business.Site.Center))
                    return;
                Reward gems = new(RewardId.CurrencyGem, RewardType.Currency, Amount, new("station_star_reward"));
                rewards.ApplyReward(gems, business.Node, sourceType: $"{business.Station.Type}").Detach();
                pool.Get(UIBuffBadge.Template, ui.Overlay).Show("vault_star_gems".Localized(Amount), PlaceOfStar(), Aside);
            }));
    }

    /// <summary>The star that has just lit up, if the player sees its window.</summary>
    Rect PlaceOfStar() => (ui.OpenedWindows[^1] is UIBuildingUpgradeWindow window ? window.LastStar : ui.Overlay).Rect;
}
