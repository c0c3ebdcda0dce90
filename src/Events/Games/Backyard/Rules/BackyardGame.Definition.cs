using static Engine.Finish;

namespace Events;

partial class BackyardGame
{
    internal static readonly EventDefinition Definition = new(
        "Davadur Eredided", ConcreteCalendarEventType.VictorBackyard, "victors-backyard", new(BackyardKeys.Run, BackyardKeys.Number, PrefKeys.VictorBackyardAnnounceLastShownIndex))
    {
        Name = "backyard_title", Closing = static ui => ui.GetWindow<BackyardClosingPopup>(),
        Data = new VictorBackyardPrefKeyAttribute(), Documents = 2, Switch = "use_victor_event",
        Exchange = new(RewardId.CurrencyShovel, "victors_backyard_shop", 10, 3, 3, 3)
        {
            Guise = Guises.Neighbour, Opens = "exchange_opens_chest", LastLevel = 0, Report = "victors_backyard_soft_shop", Window = "VictorsBackyardSoftShopScreen",
            Commercial = "victors_backyard_exchange_shop",
            StockKey = PrefKeys.VictorsBackyardSoftShopSavesKey, DocumentKey = BackyardKeys.Exchange, GiftsKey = BackyardKeys.Gifts, LastGiftKey = BackyardKeys.LastGift,
        },
        Quests = new("victors_backyard_quests", PrefKeys.LteQuestsVictorsBackyardKey, new(PrefKeys.VictorBackyardEventMainQuestKey, PrefKeys.VictorBackyardEventAllQuestKey),
            "victor_event_quest_reward_claimed") { Place = 1, Window = "VictorBackyardEventWindow" },
        Stand = new("stand_backyard", 0x1C5A24, new(StandIcons.Raccoon, new(0x9ADF6A, 0x2F9A4F)), mesh =>
        {
            Raccoons.Head(mesh, new(.05f, .05f), .2f);
            Guises.StrawHat(mesh);
        }, StandWalls.Garden, Satin(0xF6F0E2), 0x64985C, 0xF6F0E2),
    };
}
