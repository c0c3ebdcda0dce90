namespace Offers;

sealed class StarterPacksDebugPage(ComboPack combo, ChestPack chests, MUI ui) : IDebugPage
{
    public string Name => "Starter packs";

    [DebugAction("The first one", "For a day, also if it was there before")]
    public void ShowCombo() => Show<ComboPackWindow>(combo);

    [DebugAction("The second one", "For a day, also if it was there before")]
    public void ShowChests() => Show<ChestPackWindow>(chests);

    void Show<TWindow>(StarterPack pack) where TWindow : Window
    {
        pack.Forget();
        pack.Begin();
        ui.ShowWindowByFade<TWindow>();
    }
}
