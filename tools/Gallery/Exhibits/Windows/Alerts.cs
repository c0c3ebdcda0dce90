namespace Gallery;

/// <summary>Messages to the player.</summary>
sealed class Alerts : IExhibits
{
    public IEnumerable<Exhibit> List()
    {
        yield return WindowExhibit.Of<AlertPopup>((popup, _) =>
        {
            popup.OpenByFade();
            popup.Apply(new("settings_purchases", "settings_restored", Icon: Icon.Refresh));
        });
        yield return WindowExhibit.Of<SaveTroublePopup>((popup, _) => popup.OpenByFade(new SaveTrouble("save", IsDiskFull: true, 2)));
        yield return WindowExhibit.Of<SaveTroublePopup>((popup, _) =>
            popup.OpenByFade(new SaveTrouble("/home/june/.local/share/Marrowgate Highway/save", IsDiskFull: false, 2)), "save-locked");
        yield return WindowExhibit.Of<SaveTroublePopup>((popup, _) => popup.OpenByFade(null), "save-solved");
        yield return WindowExhibit.Of<CompensationPopup>((popup, _) =>
            popup.OpenByFade(LostSaveNews.Tell("/home/june/.local/share/Marrowgate Highway/save.unreadable")), "save-lost");
        yield return WindowExhibit.Of<CompensationPopup>((popup, _) => popup.OpenByFade(FormerGameNews.Tell()), "save-back");
    }
}
