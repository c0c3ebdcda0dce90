using Gallery;

namespace Offers;

sealed class StarterPackExhibits : IExhibits
{
    public IEnumerable<Exhibit> List()
    {
        yield return WindowExhibit.Of<ComboPackWindow>((window, level) => Open(window, level.Get<ComboPack>()));
        yield return WindowExhibit.Of<ChestPackWindow>((window, level) => Open(window, level.Get<ChestPack>()));
    }

    static void Open(Window window, StarterPack pack)
    {
        pack.Begin();
        window.OpenByFade();
    }
}
