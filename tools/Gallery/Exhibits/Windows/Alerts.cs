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
        yield return WindowExhibit.Of<DebugPopUp>((popup, _) => popup.Open(new SampleDebugMenu()));
    }
}
