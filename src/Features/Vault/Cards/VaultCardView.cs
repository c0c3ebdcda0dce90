using System.Numerics;

namespace Features;

static partial class VaultParts
{
    /// <summary>The size of all cards that hang on the wall.</summary>
    public static readonly Vector2 CardSize = new(293, 325);

    const uint ReadyLight = 0x8CFF5A;

    /// <summary>A card that the player has: its thing, its level, and how near the next one is.</summary>
    public static Button VaultCard(this Kit kit, VaultBuff card, VaultBuffsService vault, Portraits pictures)
    {
        var (look, cost) = (card.Look, vault.GetCost(card));
        var hasCopies = cost is not null && card.Copies >= cost.Copies;
        var view = Hung(card.Key, hasCopies);
        var bar = kit.Bar(cost is null ? Tones.Gold : hasCopies ? Tones.Green : Tones.Sky, width: 231, height: 50).At(Corner.BottomLeft, 44, 18);
        if (cost is null)
            (bar.Value, bar.Text) = (1, "Max".Localized());
        else
            bar.Set(card.Copies, cost.Copies);
        view.With(
            kit.CardGround(look, CardSize, 11, 105, 30),
            kit.Surface(Surfaces.WindowShade(look.Dark, 20)).Sized(271, 70).At(Corner.Bottom, 0, 105),
            kit.Icon(pictures.Of(card), 231).At(Corner.Top, 0, 11),
            kit.Medallion(Tones.White, 62, kit.Icon(card.Gains.First().Stat.Icon, 46)).At(Corner.TopLeft, 5, -5),
            kit.Value("station_level".Localized(card.Level + 1), Letters.Outlined(38, look.Dark)).Sized(257, 52).At(Corner.Bottom, 0, 82),
            bar, kit.Icon(Icon.Cards, 66).At(Corner.BottomLeft, 11, 11));
        if (hasCopies)
            view.With(kit.Medallion(vault.CanUpgrade(card) ? Tones.Green : Tones.Locked, 62, kit.Icon(Icon.Up, 44)).At(Corner.BottomRight, -1, 12));
        if (card.IsNew)
            view.With(kit.Badge("!", 54));
        return view;
    }

    /// <summary>A blueprint. It says so when the player has the cards that it takes.</summary>
    public static Button VaultBlueprint(this Kit kit, VaultBuff card, VaultBuffsService vault, Portraits pictures)
    {
        var canForge = vault.CanForge(card);
        var count = kit.Value("", Letters.Outlined(46, 0x123C8A)).Sized(180, 58);
        var view = Hung(card.Key, canForge).With(
            kit.Surface(VaultSurfaces.BlueprintPaper(card.Look)).Fill(), kit.Icon(pictures.Of(card, ThingStyle.Plan), 220).At(Corner.Top, 0, -22), count);
        if (canForge)
        {
            count.At(Corner.Bottom, 0, 96).Text = $"{vault.GetPossibleForgings(card)}/{vault.GetBlueprints(card)}";
            view.With(kit.Surface(Surfaces.Panel(Tones.Green, 30, 0x14602A)).Sized(240, 78).At(Corner.Bottom, 0, 18)
                .With(kit.Text("vault_forge", Letters.Outlined(48, 0x14602A)).Fill(new(14, 0))));
        }
        else
            count.At(Corner.Bottom, -20, 22).Text = $"x{vault.GetBlueprints(card)}";
        return vault.IsBlueprintNew(card) ? view.With(kit.Badge("!", 54)) : view;
    }

    /// <summary>The outline of a card that the player lacks, painted on the wall.</summary>
    public static Button VaultGap(this Kit kit, VaultBuff card, Portraits pictures)
    {
        var (frame, mark) = (kit.Surface(VaultSurfaces.Gap).Fill(), kit.Icon(pictures.Of(card, ThingStyle.Mark), 212));
        (frame.Alpha, mark.Alpha) = (.55f, .62f);
        return Hung(card.Key, isLit: false).With(frame, mark);
    }

    static Button Hung(string name, bool isLit)
    {
        var view = Make(name, new Button(), CardSize.X, CardSize.Y);
        view.Node.Add(new Image { Color = Color.Clear });
        view.ShrinkWhilePressed(view, .94f);
        return isLit ? view.With(new Kit().Surface(Surfaces.Aura(ReadyLight, 30)).Fill()) : view;
    }
}
