namespace Features;

/// <summary>How many cards the next evolution takes, between the numbers of two.</summary>
sealed class VaultEvolutionBar(Bar bar, Label now, Label next, Image nextGear) : Component
{
    VaultStanding? _shown;

    public void Show(VaultStanding standing)
    {
        _shown = standing;
        now.Text = $"{standing.Level + 1}";
        next.Node.Parent!.ActiveSelf = !standing.IsLast;
        next.Text = $"{standing.Level + 2}";
        nextGear.Sprite = VaultSurfaces.Gear(false);
        if (standing.IsLast)
            (bar.Value, bar.Text) = (1, "vault_evolved".Localized());
        else
            bar.Set(standing.Cards, standing.Needed, " / ");
    }

    /// <summary>Fills up with a new card. At the end of an evolution it runs full, and begins anew.</summary>
    public Tween MoveTo(VaultStanding standing, float duration)
    {
        var (from, evolves) = (_shown!, _shown!.Level < standing.Level);
        _shown = standing;
        if (from.IsLast)
            return new Sequence();
        var filling = new Sequence().Append(bar.MoveTo(evolves ? 1 : (float)standing.Cards / standing.Needed, duration).Ease(Ease.InOutSine));
        return filling.Call(() => Show(standing));
    }
}

static partial class VaultParts
{
    public static VaultEvolutionBar VaultEvolutionBar(this Kit kit, float width)
    {
        const float gear = 112, height = 70;
        var (now, next) = (kit.Value("", Letters.Outlined(46, 0x7A3A04)).Fill(), kit.Value("", Letters.Outlined(46, 0x33406A)).Fill());
        var nextGear = kit.Icon(VaultSurfaces.Gear(false), gear).At(Corner.Right).With(next);
        var bar = kit.Bar(Tones.Gold, width: width - gear, height: height).At(Corner.Center);
        return Make("evolution", new VaultEvolutionBar(bar, now, next, nextGear), width, gear)
            .With(bar, kit.Icon(VaultSurfaces.Gear(true), gear).At(Corner.Left).With(now), nextGear);
    }
}
