namespace Events;

// What Scarlett sells: tokens, shields and chances.
partial class CardMadnessGame
{
    const int TokensForVideo = 5;

    static readonly RewardedPlacement TokenVideo = new("madness_tokens", AdViewType.MadnessTokens), ShieldVideo = new("card_madness_shield", AdViewType.MadnessShield),
        ChanceVideo = new("card_madness_new_chance", AdViewType.MadnessNewChance);

    /// <summary>Commercials for tokens. One more comes every two hours.</summary>
    static readonly AdAttempts TokenVideos = new(CardMadnessKeys.TokenAds, CardMadnessKeys.TokenAdTime, 2, TimeSpan.FromHours(2));

    /// <summary>After a commercial, the offer stays: there may be another one. Whoever lacked tokens for the deck, and has them now, gets back to it.</summary>
    async Task SellTokensAsync(CancellationToken token)
    {
        var (couldPlay, before, isWatched) = (CanPlay, 0, false);
        do
            (before, isWatched) = (_tokens.CurrentAmount, false);
        while (await OfferTokensAsync(HasMore, () => isWatched = true, token) && isWatched && (couldPlay || !CanPlay));

        // They land one by one.
        bool HasMore() => _tokens.CurrentAmount >= before + (isWatched ? TokensForVideo : 1);
    }

    Task<bool> OfferTokensAsync(Func<bool> hasMore, Action watched, CancellationToken token)
    {
        var videos = TokenVideos.For(TokenVideo, _ads);
        var (left, wait) = videos.At(_clock);
        var few = new Reward(RewardId.CurrencyCardMadnessToken, RewardType.Currency, TokensForVideo, new("card_madness"));
        var (jobs, done) = (new Kit().Button(Look.Orange, "Go!"), new Kit().Badge());
        done.Count = Quests.Ready.CurrentValue;
        jobs.With(done);
        jobs.Clicked += () => Desk.Ui.GetWindow<EventQuestsPopup>().Open(Quests);
        return OfferAsync("cards_tokens_line", hasMore, token,
            Watch(new(CardIcons.CardToken, $"{TokensForVideo}", RarityLook.Rare) { Reward = few }, TokenVideo, () =>
            {
                videos.Use(_clock);
                Give(few);
                watched();
            }, left, left == 0 ? wait : TimeSpan.Zero),
            Buy(CardIcons.CardToken, CardPacks.Tokens) with { Note = "game_leftovers" }, new(new(Icon.Quest, "cards_jobs", RarityLook.Common) { Line = "event_quests" }, jobs));
    }

    async Task SellShieldAsync(CancellationToken token)
    {
        var price = _cards.IsShieldFree ? "free" : CardPacks.Shield.ProductId;
        if (await OfferAsync("cards_shield_line", () => _cards.Shields > 0, token,
            !_cards.IsShieldFree ? Buy(Icon.Shield, CardPacks.Shield) : Watch(new(Icon.Shield, "x1", RarityLook.Epic) { Reward = CardRescue.Shield }, ShieldVideo, () =>
            {
                _cards.NoteFreeShield();
                Give(CardRescue.Shield);
            })))
            Report("shield_offer", ("action", "get"), ("type", price));
    }

    /// <summary>Offers a chance after a bomb. If the player has some already, he is asked whether he uses one.</summary>
    async Task<bool> HasChance(CancellationToken token)
    {
        var pack = _cards.Round == _cards.Deck.Parties.Count - 1 ? CardPacks.LastChance : CardPacks.Chance;
        var (before, isUsed) = (_cards.Chances, false);
        var price = before > 0 ? "own" : _cards.IsChanceFree ? "free" : pack.ProductId;
        var hasOne = await OfferAsync("cards_chance_line", () => isUsed || _cards.Chances > before, token,
            before > 0 ? new(new(Icon.Heart, $"x{before}", RarityLook.Epic) { Reward = CardRescue.Chance }, Use())
            : !_cards.IsChanceFree ? Buy(Icon.Heart, pack)
            : Watch(new(Icon.Heart, "x1", RarityLook.Epic) { Reward = CardRescue.Chance }, ChanceVideo, () =>
            {
                _cards.NoteFreeChance();
                Give(CardRescue.Chance);
            }));
        Report("bomb_offer", ("type", hasOne ? price : "skip"));
        return hasOne;

        KitButton Use()
        {
            var use = new Kit().Button(Look.Green, "cards_use");
            use.Clicked += () => isUsed = true;
            return use;
        }
    }

    /// <summary>Puts things on the table, and waits until the player has one of them, or refuses.</summary>
    /// <returns>Whether he has one.</returns>
    async Task<bool> OfferAsync(string line, Func<bool> hasIt, CancellationToken token, params Ware[] wares)
    {
        var table = Table;
        Say(line);
        table.Show(wares);
        table.Offer(table.Refuse);
        try
        {
            return await Flow.Race(token, table.Refuse.NextClick, on => Wait.Until(hasIt, on)) == 1;
        }
        finally
        {
            table.PutAway();
            table.Hush();
        }
    }

    static Ware Buy(Sprite picture, Deal deal)
    {
        var kit = new Kit();
        var price = kit.PurchaseButton(Look.Green, kit.Row(24, [.. deal.Rewards.Skip(1).Select(extra => kit.Extra(extra).Node)]));
        price.Offer(deal);
        return new(new(picture, $"x{deal.Rewards[0].Amount}", RarityLook.Legendary) { Reward = deal.Rewards[0] }, price.Button);
    }

    /// <param name="left">How often the commercial can still be watched, if that is more than once.</param>
    /// <param name="wait">The time until there is another commercial.</param>
    static Ware Watch(CardPrize look, RewardedPlacement placement, Action earned, int left = 0, TimeSpan wait = default)
    {
        var (video, count) = (new Kit().AdButton(), new Kit().Badge(tones: Tones.Navy));
        count.Count = left;
        video.With(count);
        video.Earned += () => PrefsManager.Together(earned);
        return new(look, video.Button)
        {
            Shown = () =>
            {
                video.Initialize(placement);
                video.PingAdViewInteraction();
                if (wait > TimeSpan.Zero)
                    video.SetCooldown(wait.TotalSeconds);
            },
        };
    }

    void Give(Reward reward) => Desk.Rewards.ApplyRewardsSimultaneously([reward], _ => Table.Refuse.Node).Detach();
}
