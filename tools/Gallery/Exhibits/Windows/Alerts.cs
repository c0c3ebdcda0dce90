using Engine;
using Game;

namespace Gallery;

/// <summary>Messages to the player.</summary>
sealed class Alerts : IExhibits
{
    public IEnumerable<Exhibit> List()
    {
        yield return WindowExhibit.Of<AlertPopup>((popup, _) =>
        {
            popup.OpenByFade();
            popup.Apply(new("PAYMENT", "Your bank is still counting. We'll hand over the gems as soon as it's done.",
                Icon: Icon.Hourglass, ShowSecond: true, SecondTextKey: "cancel"));
        });
        yield return WindowExhibit.Of<SaveTroublePopup>((popup, _) => popup.OpenByFade(new SaveTrouble("save", IsDiskFull: true, 2)));
        yield return WindowExhibit.Of<SaveTroublePopup>((popup, _) =>
            popup.OpenByFade(new SaveTrouble("/home/june/.local/share/Marrowgate Highway/save", IsDiskFull: false, 2)), "save-locked");
        yield return WindowExhibit.Of<SaveTroublePopup>((popup, _) => popup.OpenByFade(null), "save-solved");
        yield return WindowExhibit.Of<CompensationPopup>((popup, _) =>
            popup.OpenByFade(LostSaveNews.Tell("/home/june/.local/share/Marrowgate Highway/save.unreadable")), "save-lost");
    }
}
