namespace Features;

/// <summary>Says that the player's cards have just paid for the first steps on a level, and lets the money fly.</summary>
sealed class StartMoneySign(StartMoneyService money, QuestEvents quests, MPool pool, MUI ui, MoneyFlight flight, Linker level)
{
    /// <summary>Seconds to read the sum before the money sets off.</summary>
    const float Pause = .5f;

    public void OnAwake() => money.Paid += sum => Show(sum).Detach();

    async Task Show(SafeDouble sum)
    {
        quests.OnBuffActivated();
        pool.Get(UIBuffBadge.Template, ui.Overlay).Show("vault_start_money".Localized(sum.InDollars()), ui.Overlay.Rect);
        await Wait.Seconds(Pause, level.Token);
        flight.Play(ui.Overlay);
    }
}
