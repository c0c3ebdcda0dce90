using Gallery;
using Offers;

namespace Events;

/// <summary>The windows that all mini-games share.</summary>
sealed class GamesExhibits : IExhibits
{
    static readonly Reward[] Won =
    [
        new(RewardId.CurrencyGem, RewardType.Currency, 60), new(RewardId.ChestEpic, RewardType.Chest, 2),
        new(RewardId.CurrencyBourbon, RewardType.Currency, 90), new(RewardId.CurrencyHammer, RewardType.Currency, 6),
    ];

    public IEnumerable<Exhibit> List() =>
    [
        Closing<BarbecueClosingPopup>("closing-festival", Barbecue.Plan.Event, 3, hasLetter: true), Closing<BurningFestClosingPopup>("closing-burning", BurningFest.Plan.Event, 4),
        Closing<GoldRushClosingPopup>("closing-mine", GoldRushGame.Definition, 2), Closing<BackyardClosingPopup>("closing-backyard", BackyardGame.Definition, 3, hasLetter: true),
        Closing<CardMadnessClosingPopup>("closing-cards", CardMadnessGame.Definition, 1), Closing<BoardGameClosingPopup>("closing-road-trip", RoadTrip.Definition, 2),
        Closing<UfoClosingPopup>("closing-ufo", UfoPass.Definition, 0),
        WindowExhibit.Of<GameOverPopup>(), Offer("[GoldRush]_Vip"), Offer("[GoldRush]_Drills", "offer-drills"),
        Offer("[Backyard]_Borrowed", "offer-backyard"), Offer("[CardMadness]_Chances", "offer-cards"),
    ];

    /// <param name="prizes">How many prizes the player has won there.</param>
    static Exhibit Closing<T>(string name, EventDefinition ended, int prizes, bool hasLetter = false) where T : ClosingPopup => new WindowExhibit(typeof(T), name, level =>
    {
        EventDiary.Note(diary => diary.Won[ended.ExternalId] = [.. Won.Take(prizes)]);
        if (hasLetter)
        {
            level.Get<FeatureGates>().Of("mailbox").Open();
            level.Get<ILocalLetters>().TryAdd(new(name, ended.Name!, "game_rest_text", Won) { Kind = ended.Feature });
            level.Get<Runtime>().Play(1);
        }
        level.Get<MUI>().GetWindow<T>().OpenByFade();
    }) { Models = WindowExhibit.BuildAhead };

    static Exhibit Offer(string id, string? name = null) => WindowExhibit.Of<CounterPopup>((window, _) => window.OpenByFade(new(SampleOffer.Of(id))), name);
}
