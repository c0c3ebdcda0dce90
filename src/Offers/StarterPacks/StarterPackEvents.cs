namespace Offers;

/// <summary>Opens a pack's window by itself once in its life: when it comes.</summary>
abstract class StarterPackEvent<TWindow>(StarterPack pack, MUI ui) : IGameStartEvent where TWindow : Window
{
    public abstract GameStartEventType EventType { get; }

    public async Task TryShow(GameStart start, CancellationToken token)
    {
        if (pack.HasBegun || !pack.CanBegin)
            return;
        pack.Begin();
        await ui.ShowWindowByFade<TWindow>(WindowOpenSource.AutoStart).WaitClosed(token);
    }
}

sealed class ComboPackEvent(ComboPack pack, MUI ui) : StarterPackEvent<ComboPackWindow>(pack, ui)
{
    public override GameStartEventType EventType => GameStartEventType.StarterPack;
}

sealed class ChestPackEvent(ChestPack pack, MUI ui) : StarterPackEvent<ChestPackWindow>(pack, ui)
{
    public override GameStartEventType EventType => GameStartEventType.ChestStarterPack;
}
