namespace Features;

/// <summary>Rusty's album with all recipes. One of them is shown large, with what it pays and what it still lacks.</summary>
sealed class RecipesPage(
    OrdersCollection collection, FuelOrdersBalanceProvider balance, OrderRewards rewards, Portraits portraits, LootBoxUIMediator chests, FuelChests contents,
    MAudio audio) : ICellarPage
{
    const float Top = 154, HeroTop = 312, HeroHeight = 700, HeroScale = 1.42f;

    /// <summary>The main button of a window that lies reaches out of the bar, and mustn't cover the recipe.</summary>
    const float BesideButton = 62;

    Kit _kit;
    Pill _known;
    Node _hero;
    ScrollView _list;
    IReadOnlyList<RecipeCard> _cards = [];
    OrderRecipe? _chosen;

    public Node Ground { get; } = Node.Ui("album").Fill();
    public Node Front { get; } = Node.Ui("recipes").Fill();
    public KitButton UpgradeButton { get; private set; }
    public KitButton ChestButton { get; private set; }

    /// <summary>The recipe that is shown large.</summary>
    public OrderRecipe? Chosen => _chosen;

    /// <summary>How large the recipe is drawn beside the album, from 16:10 on. 0: it stands above the others.</summary>
    static float Near => Lying.Width < 2600 ? 0 : Math.Min(1, (Lying.Width - Kit.PageWidth) / Lying.PlaceWidth);

    public void Build(Kit kit)
    {
        _kit = kit;
        var album = kit.Surface(OrderPapers.Album);
        (album.Rect.AnchorMin, album.Rect.AnchorMax) = (Corner.Bottom, Corner.Top);
        album.Rect.Offsets = new(-642, Top, -642, -80);
        album.Lies(album => album.AtRight(head: Top));
        Ground.Add(kit.Surface(Surfaces.Plate(new(0x5A3C34, 0x35222E), 1)).Fill().With(kit.Pattern(OrderPapers.Recipe).Fill()), album,
            Beside(kit.Icon(Surfaces.Halo(0xFFB45A), 0), 2300, 1900), Beside(kit.Surface(OrderPapers.Sheet), 1120, HeroHeight + 130));

        _hero = Node.Ui("hero").Sized(1180, HeroHeight).At(Corner.Top, 0, -HeroTop).Lies(hero =>
            (Near > 0 ? hero.At(Corner.Left, Corner.Center, CellarKit.PlaceMiddle + BesideButton) : hero.At(Corner.TopRight, -70, -HeroTop))
                .Transform.LocalScale = new(Near > 0 ? .87f * Near : 1));
        _list = kit.List(30);
        // The bar below is behind the page's front.
        _list.Node.Require<Mask>().Reach = new(Kit.Margin, 19, Kit.Margin, 0);
        var (list, page) = (_list.Fill(new(0, HeroTop + HeroHeight + 34, 0, 209)).Lies(list => list.Fill(new(0, HeroTop + (Near > 0 ? 0 : HeroHeight + 34), 0, 0))), Node.Ui("page"));
        (page.Rect.AnchorMin, page.Rect.AnchorMax) = (Corner.Bottom, Corner.Top);
        page.Rect.Offsets = new(-590, 0, -590, 0);
        page.Lies(page =>
        {
            (page.Rect.AnchorMin, page.Rect.AnchorMax) = (Corner.BottomRight, Corner.TopRight);
            page.Rect.Offsets = new(-1250, 0, 70, 0);
        });
        page.Add(kit.Value("recipes_title".Localized(), Letters.Value(70, 0x8A2E22) with { Align = TextAlign.Left }).Sized(740, 96).At(Corner.TopLeft, 10, -194),
            _known = kit.Counter(OrderPapers.Recipe).At(Corner.TopRight, -6, -200), list);
        UpgradeButton = kit.Button(Look.Green, "recipes_upgrade").Sized(440, 200).At(Corner.Bottom, 0, 48).Lies(BottomBar.StandAside);
        ChestButton = kit.Button(Look.Blue, "recipes_pieces", kit.Amount(Icon.Gem)).Sized(440, 220).At(Corner.Bottom, 0, 48).Lies(BottomBar.StandAside);
        Front.Add(page, _hero, UpgradeButton, ChestButton);

        UpgradeButton.Clicked += Upgrade;
        ChestButton.Clicked += () => Buy().Detach();
    }

    /// <summary>Puts a part behind the recipe, where that has a place beside the album.</summary>
    static Image Beside(Image part, float width, float height) => part.Sized(0, 0).Lies(part =>
        part.Sized(width * Near, height * Near).At(Corner.Left, Corner.Center, CellarKit.PlaceMiddle + BesideButton));

    public void Refresh()
    {
        _known.Text = $"{collection.Known.Count()}/{balance.Recipes.Count}";
        var position = _list.Position;
        _list.Content!.Node.DestroyChildren();
        _cards = [.. balance.Sorted.Select(recipe => RecipeCard.Make(_kit, recipe, collection, portraits.Of(recipe.GetFuel().Can)))];
        foreach (var rarity in _cards.GroupBy(card => card.Recipe.Rarity))
            foreach (var row in rarity.Chunk(rarity.Key == OrderRecipeRarity.Common ? 4 : 3))
                _list.Content.Node.Add(_kit.Row(rarity.Key == OrderRecipeRarity.Common ? 26 : 32, [.. row.Select(card => card.Node)]));
        _list.Content.Node.Add(_kit.Space(70));
        foreach (var card in _cards)
            card.Clicked += () => Choose(card.Recipe);
        _list.Position = position;
        Choose(_chosen ?? FindNext());
    }

    /// <summary>The album opens anew at its top, and with the recipe that is next, not with what the player saw last.</summary>
    public void Forget() => (_chosen, _list.Position) = (null, new(0, 1));

    /// <summary>A recipe that can be made better now, or else the one that lacks the fewest pieces.</summary>
    OrderRecipe FindNext() => balance.Recipes.OrderBy(collection.IsAtMaxLevel).ThenBy(collection.CountMissing).First();

    public Node? FindCard(OrderRecipe recipe) => _cards.FirstOrDefault(card => card.Recipe == recipe)?.Node;

    /// <summary>Shows a recipe large.</summary>
    public void Choose(OrderRecipe recipe)
    {
        _chosen = recipe;
        foreach (var card in _cards)
            card.IsChosen = card.Recipe == recipe;
        ShowHero(recipe);
        var canUpgrade = collection.CanUpgrade(recipe);
        UpgradeButton.Node.ActiveSelf = canUpgrade;
        UpgradeButton.Text = collection.GetLevel(recipe) == 0 ? "recipes_learn" : "recipes_upgrade";
        var ware = canUpgrade ? null : contents.FindWare(recipe.Rarity);
        ChestButton.Node.ActiveSelf = ware is not null;
        if (ware is null)
            return;
        ChestButton.Text = "recipes_pieces".Localized(ware.Amount * balance.Data.Chests.GetGrade(recipe.Rarity).FragmentCount);
        ChestButton.Node.All<Amount>().Single().Text = $"{chests.GetCost(ware):N0}";
    }

    void ShowHero(OrderRecipe recipe)
    {
        var (level, needed, missing, look) = (collection.GetLevel(recipe), collection.CountNeeded(recipe), collection.CountMissing(recipe), recipe.Rarity.GetLook());
        var scale = recipe.Rarity == OrderRecipeRarity.Common ? HeroScale * 1.24f : HeroScale;
        var picture = RecipePicture.Make(_kit, recipe, collection, portraits.Of(recipe.GetFuel().Can), scale);
        picture.With(_kit.Surface(Surfaces.Aura(look.Tones.Top, 20)).Fill()).Node.Children[^1].MoveToBack();
        if (level > 0)
            picture.With(_kit.Tag(collection.GetLevelText(recipe), recipe.Rarity.GetTag(), 46, 76).At(Corner.TopRight, Corner.Center, -50, -10));
        var (now, next) = (rewards.GetRange(recipe.RecipeId, collection.GetScale(recipe)), rewards.GetRange(recipe.RecipeId, collection.GetNextScale(recipe)));
        var canMake = level > 0 || missing == 0;
        // What stays the same stands below what grows.
        var pay = _kit.Column(8, [.. now.Zip(next).OrderBy(row => Range(row.First) == Range(row.Second)).Select(row => Pay(row.First, row.Second, canMake))]);
        var bar = _kit.Bar(collection.CanUpgrade(recipe) ? Tones.Green : recipe.Rarity == OrderRecipeRarity.Epic ? look.Tones : Tones.Sky, width: 594, height: 74);
        bar.Set(needed - missing, needed);
        bar.Node.ActiveSelf = !collection.IsAtMaxLevel(recipe);
        var says = collection.IsAtMaxLevel(recipe) ? "recipes_best" : missing == 0 ? level == 0 ? "recipes_new" : "recipes_better" : "recipes_missing";
        var facts = _kit.Column(20, _kit.Ribbon($"{recipe.Rarity}".Localized().InCapitals(), look.Tones, look.Dark, 400, 92), _kit.Value(recipe.GetFuel().Name, Letters.Value(70)),
            _kit.Value(says.Localized(missing), Letters.Paragraph(44, Letters.LightBrown)).Sized(600, 112), Work(recipe), pay, bar);
        _hero.DestroyChildren();
        _hero.Add(picture.At(Corner.Left, Corner.Center, 268), facts.Sized(620, HeroHeight).At(Corner.Right));
    }

    /// <summary>What all its steps take, and how long they brew.</summary>
    Node Work(OrderRecipe recipe)
    {
        // A recipe may take all five, and their numbers need the room more than their pictures.
        var (gap, size) = recipe.AllReagents.Count < 5 ? (10, 66) : (5, 44);
        var row = _kit.Row(gap).Sized(594, 70);
        foreach (var need in recipe.AllReagents)
            row.With(_kit.Icon(portraits.Of(need.Item.GetModel()), size), _kit.Value($"{need.Amount}", Letters.Value(42)));
        return row.With(_kit.Icon(Icon.Clock, 58), _kit.Value(recipe.Seconds.FormatTimeEV4Max2(), Letters.Value(42))).Node;
    }

    /// <summary>What an order pays now, and with the recipe's next level. Grey until Rusty can make it.</summary>
    Node Pay((Reward Least, Reward Most) now, (Reward Least, Reward Most) next, bool canMake)
    {
        var (before, after, icon) = (Range(now), Range(next), _kit.Icon(RewardLooks.Of(now.Most).Icon, 76));
        var row = _kit.Row(14, canMake ? icon : icon.Greyed(), _kit.Value(before, Letters.Value(50))).Fill(new(18, 0));
        if (before != after)
            row.With(_kit.Icon(Icon.Better, 48), _kit.Value(after, Letters.Value(54, Letters.Green)));
        return _kit.Surface(Surfaces.Plate(Tones.Sand, 34)).Sized(594, 76).Telling(now.Most).With(row).Node;
    }

    static string Range((Reward Least, Reward Most) reward) => RewardLooks.FormatAmountRange(reward.Least.GetPayText(), reward.Most.GetPayText());

    void Upgrade()
    {
        if (_chosen is null || !collection.TryUpgrade(_chosen))
            return;
        audio.Play(Effects.Purchase);
        var party = _kit.Effect(Ambience.Confetti(900)).At(Corner.Bottom);
        _hero.Add(party);
        party.Play();
    }

    async Task Buy()
    {
        var (recipe, before) = (_chosen!, collection.GetFragments(_chosen!));
        await chests.Offer(contents.FindWare(recipe.Rarity)!);
        if (!before.SequenceEqual(collection.GetFragments(recipe)))
            Choose(recipe);
    }
}
