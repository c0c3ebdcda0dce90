namespace Features;

/// <summary>Says that the player's cards have just paid for the first steps on a level.</summary>
sealed class StartMoneySign(StartMoneyService money, QuestEvents quests, MPool pool, MUI ui)
{
    public void OnAwake() => money.Paid += sum =>
    {
        quests.OnBuffActivated();
        pool.Get(UIBuffBadge.Template, ui.Overlay).Show("vault_start_money".Localized(sum.InDollars()), ui.Overlay.Rect);
    };
}
