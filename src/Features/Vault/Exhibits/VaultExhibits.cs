using Gallery;

namespace Features;

sealed class VaultExhibits : IExhibits
{
    public IEnumerable<Exhibit> List()
    {
        yield return WindowExhibit.Of<VaultScreen>((screen, level) => With(level, Collection, screen.OpenByFade));
        yield return WindowExhibit.Of<VaultScreen>((screen, _) => screen.OpenByFade(), "workshop-empty");
        yield return WindowExhibit.Of<VaultScreen>((screen, level) => With(level, vault => vault.Give([.. vault.Cards.Take(6)], RewardSource.DebugMenu), screen.OpenByFade), "workshop-begins");
        yield return WindowExhibit.Of<VaultCardPopup>((popup, level) => With(level, Collection, () => popup.OpenByFade(level.Get<VaultBuffsService>()[PrefKeys.GuitarVaultCard])));
        yield return WindowExhibit.Of<VaultCardPopup>((popup, level) => popup.OpenByFade(level.Get<VaultBuffsService>()[PrefKeys.FlashTrapVaultCard]), "card-unknown");
        yield return WindowExhibit.Of<VaultLootScreen>((screen, level) => With(level, _ => { }, () => screen.OpenByFade(Pack(level.Get<VaultBuffsService>()))));
        yield return WindowExhibit.Of<VaultForgeScreen>((screen, level) => With(level, Collection, () => screen.OpenByFade(level.Get<VaultBuffsService>()[PrefKeys.ChariotOfTheGodsVaultCard])));
        yield return WindowExhibit.Of<VaultMeltPopup>((popup, level) =>
        {
            var vault = level.Get<VaultBuffsService>();
            popup.AskAsync(vault.GetIngredients(vault[PrefKeys.ChariotOfTheGodsVaultCard]), default).Detach();
        });
        yield return WindowExhibit.Of<VaultEvolutionPopup>((popup, _) => popup.OpenByFade(new()));
        yield return WindowExhibit.Of<VaultEvolutionPopup>((popup, level) => With(level, Collection, () => popup.OpenByFade(new(0))), "workshop-evolved");
        yield return WindowExhibit.Of<VaultStatsPopup>((popup, level) => With(level, Collection, popup.OpenByFade));
        yield return WindowExhibit.Of<VaultInfoPopup>();
        yield return new LevelExhibit("vault", "speed-camera", level =>
        {
            var vault = level.Get<VaultBuffsService>();
            vault.Give([vault[PrefKeys.FlashTrapVaultCard]], RewardSource.DebugMenu);
            level.Get<GameStats>().SetLevelNumber(1);
            level.Get<FlashTrapRun>().Start();
        });
        yield return new LevelExhibit("vault", "vault-cards", level => level.Get<MUI>().Overlay.Add(Cards(level)));
    }

    static void With(Scope level, Action<VaultBuffsService> give, Action open)
    {
        level.Get<GameStats>().Get(RewardId.CurrencyGem).SetAtLeast(1250);
        level.Get<GameStats>().Get(RewardId.CurrencyHammer).SetAtLeast(146);
        give(level.Get<VaultBuffsService>());
        open();
    }

    /// <summary>Gives the player half of all cards, at all sorts of levels.</summary>
    static void Collection(VaultBuffsService vault)
    {
        foreach (var (place, card) in vault.Cards.Index().Where(card => card.Index % 5 != 3))
        {
            if (card.IsForgeable)
                vault.GiveForged(card, 1);
            else
                vault.Give([.. Enumerable.Repeat(card, 1 + place % 4)], RewardSource.DebugMenu);
            vault.SetLevel(card, place * 7 % 14);
            if (place % 6 != 0)
                vault.View(card);
        }
        vault.Give([vault[PrefKeys.ChariotOfTheGodsVaultCard], vault[PrefKeys.GhostRidersJacketVaultCard]], RewardSource.DebugMenu);
    }

    static VaultLoot Pack(VaultBuffsService vault) => VaultLoot.Of(
        new[] { PrefKeys.OldTiresVaultCard, PrefKeys.AntiqueRadioVaultCard, PrefKeys.OldTiresVaultCard, PrefKeys.SheriffsBadgeVaultCard, PrefKeys.MuscleCarVaultCard,
            PrefKeys.PhoenixFeatherVaultCard, PrefKeys.HotDogVaultCard }.Select(key => vault[key]), vault.Standing, new HashSet<VaultBuff>());

    /// <summary>All cards on one sheet.</summary>
    static Node Cards(Scope level)
    {
        var (kit, pictures) = (new Kit(), level.Get<Portraits>());
        var grid = kit.Grid(5, 242, 304);
        grid.Gap = new(13, 15);
        foreach (var card in level.Get<VaultBuffsService>().Cards.OrderByDescending(card => card.Rarity))
            grid.With(Node.Ui(card.Key).With(kit.CardGround(card.Look, new(242, 304), 9, 59, 28), kit.Icon(pictures.Of(card), 212).At(Corner.Top, 0, -11),
                kit.Value(card.Title, Letters.Outlined(34, card.Look.Dark)).Sized(234, 52).At(Corner.Bottom, 0, 6)));
        return Node.Ui("sheet").Fill().With(kit.PegWall(VaultSurfaces.Evening), grid.Sized(1262, 2220).At(Corner.Center));
    }
}
