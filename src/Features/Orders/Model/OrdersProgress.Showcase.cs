namespace Features;

// One caller in a while wants what the player can't brew yet.
partial class OrdersProgress
{
    /// <summary>The place of the advertised recipe among the offers, from the left, counted from 0.</summary>
    const int ShowcasePlace = 2;

    /// <summary>
    /// While an event has pieces of the best recipes, one of those that the player lacks hangs among the offers. Each run of an event is advertised once,
    /// and never in place of the only order that can be begun.
    /// </summary>
    /// <param name="run">The run of that event; none when there is no such event.</param>
    /// <param name="areEventsKnown">Until then, nobody can follow an advertisement. It goes, and comes back with its event.</param>
    internal void RefreshShowcase(int? run, bool areEventsKnown = true)
    {
        if (_save.AvailableOrders.FindIndex(offer => offer.IsShowcase) is >= 0 and var shown)
        {
            if (run == _save.ShowcaseEvtId && collection.GetLevel(balance.GetRecipe(Offers[shown].RecipeId)!) == 0)
                return;
            TakeDown(shown);
            if (!areEventsKnown)
                _save.ShowcaseEvtId = 0;
            Save();
        }
        else if (run is { } open && run != _save.ShowcaseEvtId && !IsNew && Current is null && Offers.Count > ShowcasePlace
            && balance.Recipes.Where(recipe => recipe.Rarity == OrderRecipeRarity.Epic && collection.GetLevel(recipe) == 0).ToList() is { Count: > 0 } unknown)
        {
            var startable = Offers.Index().Where(offer => storage.GetMissing(balance.GetRecipe(offer.Item.RecipeId)!, 0).Count == 0).Select(offer => offer.Index).ToArray();
            var place = startable is [ShowcasePlace] ? ShowcasePlace - 1 : ShowcasePlace;
            _save.AvailableOrders[place] = MakeOffer(unknown.RandomElement()!, Offers[place].Requester, Offers[place].RequesterName);
            (_save.AvailableOrders[place].IsShowcase, _save.ShowcaseEvtId) = (true, open);
            Tell("recipe_showcase_shown", 0, recipeId: Offers[place].RecipeId);
            Save();
        }
    }

    internal void TellShowcaseClicked(AvailableOrderState offer) => Tell("recipe_showcase_clicked", 0, recipeId: offer.RecipeId);

    /// <summary>Notes in the log of events what becomes of the offer of missing reagents.</summary>
    internal void TellOffer(string action, int deficit) => Tell(action, Current?.CurrentStage + 1 ?? 0, deficit);

    /// <summary>The caller who asked for the advertised recipe asks for another one.</summary>
    void TakeDown(int place)
    {
        var (requester, name) = (Offers[place].Requester, Offers[place].RequesterName);
        _save.AvailableOrders.RemoveAt(place);
        if (DrawRecipes().FirstOrDefault(recipe => Offers.All(offer => offer.RecipeId != recipe.RecipeId)) is { } other)
            _save.AvailableOrders.Insert(place, MakeOffer(other, requester, name));
    }
}
