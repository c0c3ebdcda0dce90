using Game;
using Gallery;

namespace Events;

/// <summary>Victor's garden at rest, and everything that can be seen there, one after the other.</summary>
sealed class BackyardExhibits : IExhibits
{
    public IEnumerable<Exhibit> List()
    {
        yield return WindowExhibit.Of<BackyardScreen>((window, _) => Open(window, SampleField.HalfDug, 3), "backyard");
        foreach (var side in new[] { 3, 4, 6 })
            yield return WindowExhibit.Of<BackyardScreen>((window, _) => Open(window, SampleField.Fresh(side), side - 3), $"backyard-{side}");
        yield return WindowExhibit.Of<BackyardScreen>((window, _) =>
        {
            Open(window, SampleField.Bare, 4);
            window.Next = 5;
            window.Garden.EndAsync().Detach();
        }, "backyard-end");
        yield return WindowExhibit.Of<BackyardScreen>((window, _) =>
        {
            Open(window, SampleField.Fresh(4), 1);
            SampleShow.Play(window).Detach();
        }, "backyard-play");
    }

    static void Open(BackyardScreen window, BackyardField field, int chest)
    {
        Relic[] found = chest == 3 ? [Relic.Key] : [];
        window.OpenByFade();
        (window.Shovels, window.TimeLeft, window.Offer, window.Next) = ("14", "1d 06h", "+3", chest);
        (window.QuestsTab.Badge.Count, window.ShopTab.Badge.Count) = (2, 1);
        window.Garden.Show(field, Savings.All[chest].Chest, [.. found, .. SampleField.WantedIn(field)], found);
    }
}
