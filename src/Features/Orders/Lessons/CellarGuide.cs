namespace Features;

/// <summary>What all lessons in the cellar do: lead the player down there, and let Rusty talk.</summary>
sealed class CellarGuide(MUI ui, OrdersButton button, DialogueService dialogue)
{
    public OrdersScreen Screen => ui.GetWindow<OrdersScreen>();

    /// <summary>Has the player go down by himself.</summary>
    public async Task LeadDown(Guide guide, string? hint, CancellationToken token)
    {
        var column = ui.GetWindow<GameScreen>().ColumnOf(button.Type);
        await guide.Settle();
        if (!Screen.IsOpened.CurrentValue)
            await column.Focus(button.Type, token);
        using (column.Freeze())
            await guide.Lead(() => button.Button.Node, () => Screen.IsOpened.CurrentValue, hint);
    }

    /// <param name="lines">Keys. Those of June begin with "june".</param>
    public Task Talk(CancellationToken token, params string[] lines) => dialogue.PlayAsync(
        new(lines[0], [.. lines.Select(line => line.StartsWith("june") ? new DialogueLine(PlayerDialogueConfig.HeroLeft, line) : new(PlayerDialogueConfig.OldMan, line))]), token);
}
