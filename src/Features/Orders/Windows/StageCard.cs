namespace Features;

/// <summary>One of the three steps of an order: what goes in, and whether it is there.</summary>
sealed class StageCard(Kit kit, int stage)
{
    const float Width = 396, Height = 345;
    static readonly Tones Spent = new(0xD8CBB0, 0xC4B48E);

    readonly Image _glow = kit.Surface(Surfaces.Aura(0xFFC83A, 40)).Fill(), _plate = kit.Surface().Fill(), _disc = kit.Surface().Sized(99, 99).At(Corner.TopLeft, -8, 18);
    readonly Image _tick = kit.Icon(Icon.Check, 66);
    readonly Label _number = kit.Value($"{stage + 1}").Fill(), _name = kit.Value("").Fill(new(92, 14, 20, 265)), _note = kit.Value("").Fill(new(14, 280, 14, 18));
    readonly RowLayout _reagents = kit.Row(18).Fill(new(14, 84, 14, 78));

    /// <summary>The place for buttons below the reagents. Shown while the step is being brewed.</summary>
    public Node Foot { get; } = Node.Ui("foot").Sized(350, 112).At(Corner.Bottom, 0, 14);

    public Node Build() => Node.Ui($"stage {stage + 1}").Sized(Width, Height).With(_glow, _plate, _disc.With(_tick, _number), _name, _reagents, _note, Foot);

    public void Show(CurrentOrderState order, OrderRecipe recipe, OrdersStorage storage, Portraits portraits)
    {
        var (isDone, isNext) = (stage < order.CurrentStage, stage == order.CurrentStage);
        var (isFilled, isBrewing) = (stage < order.AutoBuildUntil, isNext && order.State == OrderState.InProgress);
        _glow.Node.ActiveSelf = isNext;
        _plate.Sprite = Surfaces.Block(isDone ? Spent : Tones.Paper, 36);
        _disc.Sprite = Surfaces.Disc(isDone ? Tones.Green : isNext ? Tones.Gold : Tones.Locked, 99, 0);
        (_tick.Node.ActiveSelf, _number.Node.ActiveSelf) = (isDone, !isDone);
        _number.Style = Letters.Outlined(58, isNext ? Letters.Bronze : RarityLook.Locked.Dark);
        _name.SetText($"orders_stage_{stage + 1}{(isDone ? "_done" : isBrewing ? "_now" : "")}");
        _name.Style = Letters.Value(48, isDone ? 0x8A7458 : Letters.Brown);
        Foot.ActiveSelf = isBrewing;
        var needs = recipe.GetReagents(stage, stage + 1);
        var isEnough = isFilled || needs.All(need => GetStock(need.Item) >= need.Amount);
        _note.SetText(isDone || isBrewing ? "" : isFilled ? "orders_by_itself" : isEnough ? "orders_enough" : "orders_lacks");
        _note.Style = Letters.Caption(38, isEnough ? Letters.Green : Letters.Red);

        var isCrowded = needs.Count > 2;
        var size = isCrowded ? Math.Min(92, 340 / needs.Count) : 118;
        // The button below needs some of the room.
        _reagents.Fill(new(14, 84, 14, isBrewing ? 132 : 78));
        _reagents.Gap = needs.Count > 3 ? 6 : 18;
        _reagents.Node.DestroyChildren();
        foreach (var need in needs)
        {
            var picture = kit.Icon(portraits.Of(need.Item.GetModel()), size).Faint(isDone ? .6f : 1).Explaining($"{need.Item}_line");
            var amount = kit.Value(isFilled || isDone ? $"{need.Amount:N0}" : Letters.Verdict($"{GetStock(need.Item):N0}", GetStock(need.Item) >= need.Amount) + $"/{need.Amount:N0}",
                Letters.Value(Math.Min(44, size / 2), isDone ? 0x8A7458 : Letters.Brown));
            _reagents.With(isBrewing && !isCrowded ? kit.Row(10, picture, amount).Node : kit.Column(0, picture, amount).Node);
        }

        // The steps before this one take theirs first.
        int GetStock(OrderItemType item) => Math.Max(0, storage.GetAmount(item) - recipe.Stages.Take(stage).Skip(order.AutoBuildUntil).Sum(before => before.GetAmount(item)));
    }
}
