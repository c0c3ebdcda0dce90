namespace Game;

/// <summary>Lets a grey button tell who presses it why it is grey.</summary>
sealed class Refusal(Button button, Func<string> reason) : Component
{
    void Construct(TipController tips) => button.Pressed += () =>
    {
        if (!button.Interactable)
            tips.Refuse(reason(), button.Rect);
    };
}

public static class Refusals
{
    /// <param name="reason">A key, or the text itself. It is asked for at each press; when it is empty, nothing is said.</param>
    public static T Refusing<T>(this T button, Func<string> reason) where T : Button
    {
        button.Node.Add(new Refusal(button, reason));
        return button;
    }

    /// <summary>By how much the level's money falls short of a price.</summary>
    public static string Shortfall(this LevelStats level, SafeDouble price, LocalMoney money) =>
        "missing_money".Localized(money.Write(SafeDouble.Max(price - level.Money.CurrentValue, SafeDouble.One)));
}
