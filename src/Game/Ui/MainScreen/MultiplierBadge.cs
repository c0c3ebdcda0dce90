namespace Game;

/// <summary>Sits on the panel of money or gems for as long as something multiplies what comes.</summary>
sealed class MultiplierBadge(RewardId currency, Pill tag) : Component
{
    Func<float> _multiplier;
    float _shown;

    public static Node Create(Kit kit, RewardId currency)
    {
        var tag = kit.Tag("", currency == RewardId.Money ? TagLook.Green : TagLook.Purple, 36, 50).At(Corner.BottomLeft, Corner.Center, 78, 6);
        var node = Node.Ui("multiplier").Fill().With(tag);
        node.Add(new MultiplierBadge(currency, tag));
        return node;
    }

    void Construct(MIncome income, GemBooster gems) =>
        _multiplier = currency == RewardId.Money ? () => income.IncomeMultiplier : () => gems.Active ? GemBooster.Multiplier : 1;

    protected override void OnLateUpdate()
    {
        var multiplier = _multiplier();
        if (multiplier == _shown)
            return;
        _shown = multiplier;
        tag.Node.ActiveSelf = multiplier > 1.01f;
        tag.Text = FormattableString.Invariant($"x{multiplier:0.#}");
    }
}
