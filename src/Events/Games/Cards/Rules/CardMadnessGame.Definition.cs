using static Engine.Finish;

namespace Events;

partial class CardMadnessGame
{
    internal static readonly EventDefinition Definition = new(
        "Card Madness", ConcreteCalendarEventType.CardMadness, "card-madness", new(CardMadnessKeys.Run, CardMadnessKeys.Number, PrefKeys.CardMadnessAnnounceLastShownIndex))
    {
        Name = "cards_title", Closing = static ui => ui.GetWindow<CardMadnessClosingPopup>(),
        Data = new CardMadnessPrefKeyAttribute(), Documents = 3,
        Exchange = new(RewardId.CurrencyCardMadnessToken, "card_madness_shop", 10, 5, 5)
        {
            Guise = Guises.Gambler, Opens = "exchange_opens_deck", LastLevel = 25, Report = "card_madness_soft_shop", Window = "CardMadnessSoftShopScreen",
            Commercial = "card_madness_soft_shop",
            StockKey = PrefKeys.CardMadnessSoftShopSavesKey, DocumentKey = CardMadnessKeys.Exchange, GiftsKey = CardMadnessKeys.Gifts, LastGiftKey = CardMadnessKeys.LastGift,
        },
        Quests = new("card_madness_quests", PrefKeys.LteQuestsCardMadnessKey, new(CardMadnessKeys.Quests, PrefKeys.CardMadnessEventAllQuestKey),
            "card_madness_event_quest_reward_claimed") { Place = 1, Window = "CardMadnessQuestPopup" },
        Stand = new("stand_cards", 0x2C1258, new(StandIcons.Raccoon, new(0xC48CFF, 0x6A2CD0)), mesh =>
        {
            Raccoons.Head(mesh, new(-.07f, .05f));
            Guises.Whiskers(mesh, Satin(0x2A2230), .45f, .8f);
            Guises.Visor(mesh);
        }, CardRoom.Curtain, Satin(0xB04A38), 0x8E3C34, Satin(0xE8B040)),
    };
}
