using Events;

namespace Gallery;

/// <summary>The card table in all its states, and a show of two decks.</summary>
sealed class CardExhibits : IExhibits
{
    static readonly CardPrize Gems = Prize(RewardId.CurrencyGem, 40), Chest = Prize(RewardId.ChestEpic, 1, RewardType.Chest), Bourbon = Prize(RewardId.CurrencyBourbon, 300),
        Cards = Prize(RewardId.ManagerRandomLegendary, 8, RewardType.ManagerRandom), Hammers = Prize(RewardId.CurrencyHammer, 5);

    public IEnumerable<Exhibit> List() =>
    [
        GameExhibit.Page<CardMadnessGameScreen>("CardMadnessGameScreen", CardMadnessGameScreen.Rehearse, screen => Rest(screen.Table).Detach()),
        GameExhibit.Page<CardMadnessGameScreen>("cards-start", CardMadnessGameScreen.Rehearse, screen => Wait(screen.Table)),
        GameExhibit.Show<CardMadnessGameScreen>("cards-play", screen => Play(screen.Table)),
        GameExhibit.Show<CardMadnessGameScreen>("cards-bomb", screen => Bomb(screen.Table)),
        GameExhibit.Page<CardMadnessGameScreen>("cards-offer", CardMadnessGameScreen.Rehearse, screen => Offer(screen.Table)),
        GameExhibit.Page<CardMadnessGameScreen>("cards-menu", CardMadnessGameScreen.Rehearse, screen => Read(screen.Table)),
        GameExhibit.Page<CardMadnessGameScreen>("cards-chance", CardMadnessGameScreen.Rehearse, screen => Chance(screen.Table)),
        WindowExhibit.Of<EventQuestsPopup>((popup, level) =>
        {
            var game = level.Get<CardMadnessGame>();
            game.Event.Show(CalendarEventState.Active, null, 93_784);
            popup.Open(game.Quests);
        }),
        WindowExhibit.Of<CardMadnessComingSoonPopup>((popup, _) =>
        {
            popup.Initialize(() => 40_000);
            popup.OpenByFade();
        }),
        WindowExhibit.Of<CardMadnessAnnounceMainScreen>((popup, _) =>
        {
            popup.Init(() => 345_600, popup => popup.CloseByFade());
            popup.OpenByFade();
        }),
    ];

    static CardPrize Prize(RewardId id, int amount, RewardType type = RewardType.Currency) => CardPrize.Of(new(id, type, amount));

    /// <summary>The table between two decks.</summary>
    static void Wait(CardTable table)
    {
        (table.IsResting, table.Number) = (true, 3);
        table.Price.Text = "10";
        (table.Quests.Badge.Count, table.Shop.Badge.Count) = (2, 1);
        table.ShowStreak(2, 10);
        Skipped(table, table.DealAsync([Gems, Bourbon, Cards])).Detach();
        table.Offer(table.Start);
        table.Say("cards_deck".Localized(3));
    }

    /// <summary>The menu with all that the next deck can give.</summary>
    static void Read(CardTable table)
    {
        Wait(table);
        table.ShowMenu(3, [
            new(RewardId.ChestRare, RewardType.Chest, 1), new(RewardId.CurrencyGem, RewardType.Currency, 18), new(RewardId.CurrencyChargingCell, RewardType.Currency, 9),
            new(RewardId.CurrencyBourbon, RewardType.Currency, 143), new(RewardId.CurrencyHammer, RewardType.Currency, 14), new(RewardId.CurrencyBbq, RewardType.Currency, 2),
        ]);
        table.Say("cards_menu_line".Localized());
    }

    /// <summary>The three ways to more tokens.</summary>
    static void Offer(CardTable table)
    {
        Wait(table);
        Sell(table, "cards_tokens_line", (new(CardIcons.CardToken, "5", RarityLook.Rare), "+5"), (new(CardIcons.CardToken, "x60", RarityLook.Legendary), "$2.99"),
            (new(Icon.Quest, "cards_jobs", RarityLook.Common), "Go!"));
    }

    /// <summary>The table after a bomb, when another chance is offered.</summary>
    static void Chance(CardTable table)
    {
        table.Number = 3;
        table.Rounds.Show(5, 3);
        table.ShowBank([Gems with { Text = "80" }, Bourbon, Cards]);
        Sell(table, "cards_chance_line", (new(Icon.Heart, "x1", RarityLook.Epic), "free"));
    }

    static void Sell(CardTable table, string line, params (CardPrize Look, string Text)[] wares)
    {
        table.Say(line);
        table.Show([.. wares.Select(ware => new Ware(ware.Look, new Kit().Button(Look.Green, ware.Text)) { Note = ware.Text[0] == '$' ? "game_leftovers" : null })]);
        table.Offer(table.Refuse);
    }

    /// <summary>The table in the middle of a deck.</summary>
    static async Task Rest(CardTable table)
    {
        table.Rounds.Prize = Gems;
        table.Number = 3;
        table.Rounds.Show(5, 2);
        table.ShowStreak(3, 15);
        table.ShowShield(1);
        table.ShowBank([Gems with { Text = "60" }, Bourbon, Cards, Hammers]);
        await Skipped(table, table.DealAsync([Gems, CardPrize.Bomb, Chest]));
        table.Offer(table.Go, table.Leave);
        await table.SayAsync("cards_watch", 3600);
    }

    /// <summary>The moment in which a bomb goes off.</summary>
    static async Task Bomb(CardTable table)
    {
        table.Number = 3;
        table.Rounds.Show(5, 3);
        table.ShowBank([Gems with { Text = "80" }, Bourbon, Cards]);
        await Skipped(table, table.DealAsync([Gems, CardPrize.Bomb, Chest]));
        await Skipped(table, table.ShuffleAsync([(0, 1), (0, 1)], .3f));
        await Skipped(table, table.RevealAsync(1));
        await table.ExplodeAsync(1);
        await table.SayAsync("card_madness_unsuccessful_choice_2");
        await table.LoseAsync();
    }

    /// <summary>Two decks: the shield catches one bomb, another goes off, and at last the player leaves with his prizes.</summary>
    static async Task Play(CardTable table)
    {
        table.Price.Text = "10";
        table.ShowStreak(3, 15);
        table.ShowShield(1);
        await table.OpenAsync();
        await Round(table, [Gems, Bourbon, Cards], [(0, 1), (1, 2)], .6f, 0, Gems, 1);
        table.SayAsync("card_madness_successful_choice_2").Detach();
        await Round(table, [Hammers, CardPrize.Bomb, Bourbon], [(0, 1), (2, 0), (1, 2)], .5f, 2, Bourbon, 2);
        // The shield catches this bomb.
        await Pick(table, [Gems, CardPrize.Bomb, Chest], [(1, 2), (0, 2), (0, 1), (1, 2)], .42f, 1);
        await table.DefuseAsync(1);
        await Engine.Wait.UnscaledSeconds(.8);
        await table.RevealAsync(0);
        await table.BankAsync(0, Gems with { Text = "80" }, 3);
        // No shield is left for this one.
        await Pick(table, [CardPrize.Bomb, Cards, Chest], [(0, 1), (1, 2), (0, 1), (2, 0), (1, 0)], .36f, 0);
        await table.ExplodeAsync(0);
        await table.SayAsync("card_madness_unsuccessful_choice_2");
        await table.LoseAsync();
        // The next deck begins.
        table.ShowStreak(0, 0);
        table.Number = 3;
        table.Rounds.Show(5, 0);
        await Round(table, [Chest, Bourbon, Gems], [(2, 1), (1, 0)], .6f, 0, Chest, 1);
        table.Offer(table.Go, table.Leave);
        await Engine.Wait.UnscaledSeconds(1);
        table.SayAsync("card_madness_leave_choice_0", 3).Detach();
        await table.LeaveAsync();
        await table.CheerAsync();
        table.Offer(table.Start);
    }

    static Task Skipped(CardTable table, Task step)
    {
        table.Skip();
        return step;
    }

    static async Task Round(CardTable table, CardPrize[] prizes, (int, int)[] swaps, float pace, int picked, CardPrize total, int rounds)
    {
        await Pick(table, prizes, swaps, pace, picked);
        await table.BankAsync(picked, total, rounds);
    }

    static async Task Pick(CardTable table, CardPrize[] prizes, (int, int)[] swaps, float pace, int picked)
    {
        await table.DealAsync(prizes);
        if (prizes.Contains(CardPrize.Bomb))
            table.Offer(table.Go, table.Leave);
        else
            table.Offer(table.Go);
        await Engine.Wait.UnscaledSeconds(1);
        await table.ShuffleAsync(swaps, pace);
        await Engine.Wait.UnscaledSeconds(.6);
        await table.RevealAsync(picked);
    }
}
