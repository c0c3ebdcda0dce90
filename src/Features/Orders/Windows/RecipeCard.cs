namespace Features;

/// <summary>A recipe among the others: its picture, its name and how much of the next level is there.</summary>
sealed class RecipeCard : Button
{
    const float Foot = 112;

    Image _picture, _glow;

    public OrderRecipe Recipe { get; private init; }

    public bool IsChosen { set => _glow.Node.ActiveSelf = value; }

    public static RecipeCard Make(Kit kit, OrderRecipe recipe, OrdersCollection collection, Sprite can)
    {
        var size = recipe.Rarity.GetPictureSize();
        var (level, needed) = (collection.GetLevel(recipe), collection.CountNeeded(recipe));
        var card = Kit.Make(recipe.RecipeId, new RecipeCard { Recipe = recipe }, size.X, size.Y + Foot);
        card.Node.Add(new Image { Color = Color.Clear });
        card._glow = kit.Surface(Surfaces.Aura(0xFFC83A, 20)).Sized(size.X, size.Y).At(Corner.Top);
        card._picture = RecipePicture.Make(kit, recipe, collection, can, 1).At(Corner.Top);
        card.With(card._glow, card._picture, kit.Value(recipe.GetFuel().Name, Letters.Value(31)).Sized(size.X + 8, 54).At(Corner.Bottom, 0, 56));
        if (level > 0)
            card.With(kit.Tag(collection.GetLevelText(recipe), recipe.Rarity.GetTag(), 36, 56).At(Corner.TopRight, Corner.Center, -52, -14));
        if (collection.IsAtMaxLevel(recipe))
            return card.With(kit.Icon(Icon.Crown, 60).At(Corner.Bottom, 0, 0));
        var bar = kit.Bar(collection.CanUpgrade(recipe) ? Tones.Green : Tones.Sky, width: size.X - 30, height: 46).At(Corner.Bottom, 0, 4);
        bar.Set(needed - collection.CountMissing(recipe), needed);
        card.With(bar);
        return collection.CanUpgrade(recipe) ? card.With(kit.Medallion(Tones.Green, 70, kit.Icon(Icon.Up, 50)).At(Corner.BottomRight, Corner.Center, -22, 28)) : card;
    }

    protected override void OnCreate() => this.ShrinkWhilePressed(_picture, .95f);
}
