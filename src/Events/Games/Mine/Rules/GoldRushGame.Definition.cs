using static Engine.Finish;

namespace Events;

partial class GoldRushGame
{
    internal static readonly EventDefinition Definition = new(
        "Gold Rush", ConcreteCalendarEventType.GoldRush, "gold-rush", new(GoldRushKeys.Run, GoldRushKeys.Number, PrefKeys.GoldRushAnnounceLastShownIndex))
    {
        Name = "mine_title", Closing = static ui => ui.GetWindow<GoldRushClosingPopup>(),
        Data = new GoldRushPrefKeyAttribute(), Documents = 2, RemindsOfEnd = true,
        Exchange = new(RewardId.CurrencyGoldNugget, "gold_rush_shop", 100, 20, 30, 40)
        {
            Guise = Guises.Prospector, Opens = "exchange_opens_mine", Report = "gold_rush_soft_shop", Window = "GoldRushSoftShopScreen", LastLevel = 0,
            Commercial = "gold_rush_exchange_shop",
            FromEvent = static (remote, keys) => GoldMine.Load(remote, keys).Exchange,
            StockKey = PrefKeys.GoldRushSoftShopSavesKey, DocumentKey = GoldRushKeys.Exchange, GiftsKey = GoldRushKeys.Gifts, LastGiftKey = GoldRushKeys.LastGift,
        },
        Stand = new("stand_mine", 0x5A2408, new(StandIcons.Raccoon, new(0xFFC24A, 0xD8701A)), mesh =>
        {
            Raccoons.Head(mesh, new(0, .07f), -.9f, .6f);
            Guises.HardHat(mesh);
        }, StandWalls.Mine, Satin(0xE8A02A), 0x98683E, 0x6E4424),
    };
}
