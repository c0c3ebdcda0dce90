using Gallery;
using Offers;

namespace Events;

/// <summary>What all mini-games show.</summary>
sealed class GamesExhibits : IExhibits
{
    public IEnumerable<Exhibit> List() =>
    [
        WindowExhibit.Of<BarbecueClosingPopup>(name: "closing-festival"), WindowExhibit.Of<GoldRushClosingPopup>(name: "closing-mine"), WindowExhibit.Of<BackyardClosingPopup>(name: "closing-backyard"),
        WindowExhibit.Of<GameOverPopup>(), Offer("[GoldRush]_Vip"), Offer("[GoldRush]_Drills", "offer-drills"), Offer("[Backyard]_Borrowed", "offer-backyard"), Offer("[CardMadness]_Chances", "offer-cards"),
    ];

    static Exhibit Offer(string id, string? name = null) => WindowExhibit.Of<CounterPopup>((window, _) => window.OpenByFade(new(SampleOffer.Of(id))), name);
}
