namespace Features;

/// <summary>A slip with an order: for whom, what it is, what it pays and how long it takes. The chosen one hangs in front.</summary>
sealed class OrderSlip : Button
{
    const float Larger = 1.06f, Slant = 1.3f;

    Image _glow;
    float _side;

    public bool IsChosen
    {
        set
        {
            _glow.Node.ActiveSelf = value;
            Runtime.Current.Tweens.Complete(Transform);
            this.ScaleTo(value ? Larger : 1, .18f).Ease(Ease.OutBack).Unscaled();
            Transform.LocalRotation = Rotations.Euler(0, 0, value ? 0 : -_side * Slant);
        }
    }

    /// <param name="side">Its place from the middle, below 0 on the left.</param>
    /// <param name="isLocked">The player doesn't know the recipe.</param>
    public static OrderSlip Make(Kit kit, OrderRecipe recipe, Sprite face, Sprite can, IReadOnlyList<Reward> pay, float side, bool isLocked)
    {
        var look = recipe.Rarity.GetLook();
        // Few rewards have room to be large.
        var isShort = pay.Count < 3;
        var rewards = isShort ? kit.Grid(1, 300, 96) : kit.Grid(2, 178, 92);
        rewards.Gap = new(4, 6);
        var slip = Kit.Make(recipe.RecipeId, new OrderSlip { _side = side }, OrderPapers.SlipWidth, OrderPapers.SlipHeight);
        foreach (var reward in pay)
        {
            var part = kit.Pay(reward, isShort ? 64 : 48);
            // A tap on a reward explains it, and chooses its order as well.
            part.Node.Require<RewardTap>().Clicked += slip.Click;
            rewards.With(kit.Row(0, part));
        }
        slip.Node.Add(new Image { Color = Color.Clear });
        slip.Rect.Pivot = Corner.Top;
        slip._glow = kit.Surface(Surfaces.Aura(0xFFC83A, 30)).Fill();
        slip.With(slip._glow,
            kit.Icon(OrderPapers.Slip(look)).Sized(OrderPapers.SlipWidth, OrderPapers.SlipHeight),
            kit.Icon(can, 272).At(Corner.Top, Corner.Center, 46, -180).Faint(isLocked ? .4f : 1),
            kit.Face(face, 168).At(Corner.TopLeft, Corner.Center, 74, -66),
            kit.Value(recipe.GetFuel().Name, Letters.Outlined(46, look.Dark)).Sized(OrderPapers.SlipWidth - 40, 72).At(Corner.Top, Corner.Center, 0, -OrderPapers.SlipHead),
            rewards.Sized(362, 200).At(Corner.Top, 0, -OrderPapers.SlipHead - 50),
            kit.Timer(recipe.Seconds.FormatTimeEV4Max2(), size: 42).At(Corner.Bottom, Corner.Center, 0, 66),
            kit.Icon(OrderPapers.Clip).Sized(96, 110).At(Corner.TopRight, Corner.Center, -80, 8));
        return isLocked ? slip.With(kit.Icon(Icon.Lock, 130).At(Corner.Top, Corner.Center, 46, -190)) : slip;
    }

    protected override void OnCreate() => Pressed += () => this.PunchScale(-.03f, .15f, 1).Unscaled();
}
