using System.Numerics;

namespace Features;

/// <summary>A card large enough to be admired, with its back to the player until it is turned. What it shows reaches out of it.</summary>
sealed class VaultBigCard(Node face, Node back) : Component
{
    public static readonly Vector2 Size = new(645, 902);

    public bool IsTurned { set => (face.ActiveSelf, back.ActiveSelf) = (value, !value); }
}

static partial class VaultParts
{
    /// <param name="isBlueprint">The card is still to be forged.</param>
    public static VaultBigCard VaultBigCard(this Kit kit, VaultBuff card, Portraits pictures, string count = "", bool isBlueprint = false)
    {
        const float rim = 13, inset = 33, foot = 297, thing = 610;
        var look = card.Look;
        var (stat, now, _) = card.Gains.First();
        var size = Features.VaultBigCard.Size;
        var window = kit.Surface(Surfaces.Window(look, size - new Vector2(2 * inset, inset + foot), 40)).Fill(new(inset, inset, inset, foot));
        if (isBlueprint)
            window.With(kit.Surface(VaultSurfaces.BlueprintPaper(look)).Sized(500, 553).At(Corner.Center, 0, 10),
                kit.Icon(pictures.Of(card, ThingStyle.Plan), 420).At(Corner.Center, 0, 16));
        else
            window.With(kit.Icon(pictures.Of(card), thing).At(Corner.Center, 0, 20));
        var does = kit.Surface(Surfaces.Plate(new(look.Dark, look.Dark), 42)).Sized(size.X - 80, 92).At(Corner.Bottom, 0, 40);
        does.Alpha = .62f;
        var face = Node.Ui("face").Fill().With(
            Sheet(look.Rank < RarityLook.Unique.Rank ? Surfaces.Plate(look.Tones, 60) : VaultSurfaces.Foil(size - new Vector2(2 * rim), 60)),
            window,
            kit.Ribbon(card.Rarity.Title.InCapitals(), look.Tones, look.Dark, 500, 99).At(Corner.Bottom, Corner.Center, 0, foot),
            kit.Value(card.Title.InCapitals(), Letters.Title(72, look.Dark)).Sized(size.X - 60, 100).At(Corner.Bottom, 0, 142),
            does,
            kit.Icon(stat.Icon, 92).At(Corner.BottomLeft, 44, 40),
            kit.Value(stat.Describe(now), Letters.Outlined(42, look.Dark)).Sized(size.X - 200, 80).At(Corner.BottomRight, -56, 46));
        if (count.Length > 0)
            face.With(kit.Seal(count, 176).At(Corner.BottomRight, Corner.Center, -14, foot + 86));
        var back = Sheet(VaultSurfaces.CardBack(look));
        var view = Make("big card", new VaultBigCard(face, back), size.X, size.Y).With(back, face);
        view.IsTurned = true;
        return view;

        Node Sheet(Sprite sprite) => kit.Surface(Surfaces.Panel(Tones.White, 72)).Fill().With(kit.Surface(sprite).Fill(new(rim)));
    }

    /// <summary>A card that was just found, on its peg.</summary>
    public static Node VaultSmallCard(this Kit kit, VaultBuff card, Portraits pictures, int count, bool isBlueprint)
    {
        var (size, look) = (new Vector2(191, 213), card.Look);
        return Node.Ui("found").Sized(size.X, size.Y).With(
            kit.CardGround(look, size, 9, 9, 22),
            kit.Icon(pictures.Of(card, isBlueprint ? ThingStyle.Plan : ThingStyle.Photograph), 158).At(Corner.Top, 0, -7),
            kit.Value($"x{count}", Letters.Outlined(50, look.Dark)).Sized(154, 66).At(Corner.Bottom, 0, 6));
    }
}
