namespace Features;

/// <summary>What all lessons in the cellar do: lead the player down there, and let Rusty talk.</summary>
sealed class CellarGuide(MUI ui, DialogueService dialogue, ICurrentLevel current, StationSounds sounds)
{
    HatchScene? _hatch;

    public OrdersScreen Screen => ui.GetWindow<OrdersScreen>();

    /// <summary>The hatch beside the first pump. It is there from the first call until <see cref="ClearHatch"/>.</summary>
    public HatchScene Hatch => _hatch ??= new(current.Level.Node, current.Level.Sites[0], sounds);

    public void ClearHatch()
    {
        _hatch?.Dispose();
        _hatch = null;
    }

    /// <summary>Has the player go down by himself.</summary>
    public Task LeadDown(Guide guide, string? hint) =>
        guide.LeadAside(GameScreenScrollElementType.FuelOrders, () => Screen.IsOpened.CurrentValue, hint);

    /// <param name="lines">Keys. Those of June begin with "june".</param>
    public Task Talk(CancellationToken token, params string[] lines) => dialogue.PlayAsync(
        new(lines[0], [.. lines.Select(line => line.StartsWith("june") ? new DialogueLine(PlayerDialogueConfig.HeroLeft, line) : new(PlayerDialogueConfig.OldMan, line))]), token);
}
