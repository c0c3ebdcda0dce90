using System.Numerics;

namespace Features;

/// <summary>A recipe in Rusty's album: a picture in pieces, of which some are still to be found.</summary>
static class RecipePicture
{
    const float Rim = 11;

    /// <summary>The picture's size in the album's rows.</summary>
    public static Vector2 GetPictureSize(this OrderRecipeRarity rarity) => rarity switch
    {
        OrderRecipeRarity.Common => new(272, 385),
        OrderRecipeRarity.Rare => new(372, 372),
        _ => new(372, 489),
    };

    /// <summary>A piece of which there are too few, or some to spare, says how many.</summary>
    public static Image Make(Kit kit, OrderRecipe recipe, OrdersCollection collection, Sprite can, float scale)
    {
        var fragments = collection.GetFragments(recipe);
        var (size, grid, fuel) = (recipe.Rarity.GetPictureSize() * scale, recipe.Rarity.GetGrid(), recipe.GetFuel());
        var inside = size - new Vector2(2 * Rim);
        var cell = inside / new Vector2(grid.Columns, grid.Rows);
        var window = Node.Ui("window").Fill(new(Rim)).With(kit.Surface(fuel.Poster).Fill(), kit.Icon(can, Math.Min(inside.X, inside.Y) * 1.02f).At(Corner.Center, 0, -inside.Y * .05f));
        window.Add(new Mask());
        for (var i = 0; i < fragments.Count; i++)
            if (fragments[i] != collection.CopiesPerLevel)
                window.Add(Count(fragments[i]).Sized(cell.X, cell.Y).At(Corner.TopLeft, i % grid.Columns * cell.X, -(i / grid.Columns) * cell.Y));
        for (var i = 1; i < grid.Columns; i++)
            Cut(i * cell.X, -inside.Y / 2, 5, inside.Y);
        for (var i = 1; i < grid.Rows; i++)
            Cut(inside.X / 2, -i * cell.Y, inside.X, 5);
        return kit.Surface(Surfaces.Block(recipe.Rarity.GetLook().Tones, 18)).Sized(size.X, size.Y).With(window);

        Node Count(int count) => count == 0
            ? kit.Surface(OrderPapers.Gap).With(kit.Value("?", Letters.Value(cell.Y * .5f, 0xB09A70)).Fill()).Node
            : kit.Value(count < collection.CopiesPerLevel ? $"{count}/{collection.CopiesPerLevel}" : $"x{count}", Letters.Outlined(cell.Y * .28f)).Node;

        void Cut(float x, float y, float width, float height)
        {
            var line = kit.Surface().Sized(width, height).At(Corner.TopLeft, Corner.Center, x, y);
            line.Color = Color.Hex(0xFFFFFF, .85f);
            window.Add(line);
        }
    }

    public static TagLook GetTag(this OrderRecipeRarity rarity) => rarity switch
    {
        OrderRecipeRarity.Common => TagLook.Navy,
        OrderRecipeRarity.Rare => TagLook.Blue,
        _ => TagLook.Purple,
    };
}
