namespace Features;

// The orders that the player can choose from.
partial class OrdersProgress
{
    public IReadOnlyList<AvailableOrderState> Offers => _save.AvailableOrders;

    public bool CanReroll => Current is null && Offers.Count > 0 && IsWithin(balance.Data.Ads.RerollDailyLimit, _save.RerollsUsedToday);

    /// <summary>Accepts an order. It pays by its recipe's present level, even if that rises before the order is done.</summary>
    public bool SelectOrder(int index)
    {
        if (Current is not null || Offers.ElementAtOrDefault(index) is not { IsShowcase: false } offer)
            return false;
        var scale = collection.GetScale(balance.GetRecipe(offer.RecipeId)!);
        _save.CurrentOrder = new()
        {
            RecipeId = offer.RecipeId, Requester = offer.Requester, RequesterName = offer.RequesterName, Rewards = offer.Rewards, Number = ++_save.TotalOrdersAccepted,
            RewardMultiplier = scale.Rewards, TokenMultiplier = scale.Tokens, MoneyRewardLevel = _level,
        };
        _save.AvailableOrders.Clear();
        // The reagents for the very first order are a present.
        if (_save.TotalOrdersAccepted == 1)
            foreach (var need in storage.GetMissing(Recipe!, 0, Recipe!.Stages.Count))
                storage.Add(need.Item, need.Amount, new("tutorial"));
        Tell("order_accepted", 0);
        Save();
        return true;
    }

    /// <summary>A commercial sends these callers away, and brings others.</summary>
    public bool RerollAvailableOffers()
    {
        if (!CanReroll)
            return false;
        var rerolls = _save.OfferRerollCount + 1;
        GenerateNewOrders();
        (_save.OfferRerollCount, _save.RerollsUsedToday) = (rerolls, _save.RerollsUsedToday + 1);
        Tell("offers_rerolled", 0);
        Save();
        return true;
    }

    internal void BringOthers()
    {
        if (Current is not null)
            return;
        GenerateNewOrders();
        Save();
    }

    /// <summary>Brings new callers, in place of those who are here and of the order in the making.</summary>
    internal void GenerateNewOrders()
    {
        var requesters = Enum.GetValues<OrderRequester>().ToList();
        HashSet<string> names = [.. Offers.Select(offer => offer.RequesterName), Current?.RequesterName ?? ""];
        _save.CurrentOrder = null;
        _save.AvailableOrders =
        [
            .. from recipe in DrawRecipes()
               let requester = requesters.GetRandomAndRemove()
               select MakeOffer(recipe, requester, CallerNames.Draw(requester, names)),
        ];
        (_save.OfferGeneration, _save.OfferRerollCount) = (_save.OfferGeneration + 1, 0);
        foreach (var offer in Offers)
            _save.OfferHistory[offer.RecipeId] = _save.OfferGeneration;
    }

    IReadOnlyList<OrderRecipe> DrawRecipes()
    {
        var candidates = collection.Known.Select(recipe => new OfferCandidate(
            recipe, storage.GetMissing(recipe, 0).Count == 0, _save.OfferHistory.TryGetValue(recipe.RecipeId, out var last) ? _save.OfferGeneration - last : int.MaxValue));
        return new OrderOfferGenerator(balance.Data.OrderGeneration).Draw([.. candidates], quests.AllQuestGot.CurrentValue);
    }

    AvailableOrderState MakeOffer(OrderRecipe recipe, OrderRequester requester, string name) => new()
    {
        RecipeId = recipe.RecipeId, Requester = requester, RequesterName = name,
        Rewards = [.. balance.Data.OrderRewards.GetSlots(recipe.RecipeId).Select(_ => game.Random.Range(0, 101))],
    };

    bool IsWithin(int limit, int used) => !IsSameDay() || limit == 0 || used < limit;

    /// <summary>On a new day, which begins at midnight of universal time, the count of used commercials begins anew.</summary>
    bool IsSameDay()
    {
        var today = time.Now.Date.Ticks;
        if (_save.AdLimitsDay == today)
            return true;
        (_save.AdLimitsDay, _save.RerollsUsedToday, _save.TimerCutsUsedToday) = (today, 0, 0);
        return false;
    }
}
