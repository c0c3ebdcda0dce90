using Gallery;

namespace Offers;

sealed class BannerExhibits : IExhibits
{
    public IEnumerable<Exhibit> List()
    {
        yield return new LevelExhibit("shop", "shop-banners", level =>
        {
            var kit = new Kit();
            CalendarExhibits.Earn(level);
            foreach (var offer in level.Get<OfferTurns>().All)
                offer.Begin();
            var banners = level.All<IShopSection>().Where(section => section.Place == ShopPlace.Offers).Select(section =>
            {
                var banner = Node.Ui("banner").Sized(IShopSection.OfferWidth, IShopSection.OfferHeight).With(section.Build(kit).Fill());
                section.Refresh();
                return banner;
            });
            var all = kit.Row(50, [.. banners.Chunk(7).Select(column => kit.Column(40, [.. column]).Node)]).At(Corner.Center);
            all.Transform.LocalScale = new(.5f);
            level.Get<MUI>().Overlay.Add(kit.Surface(StoreWalls.Planks).Fill().With(all));
        });
        yield return new LevelExhibit("shop", "shop-season-tickets", level =>
        {
            var tickets = level.Get<SeasonTicketsSection>();
            level.Get<MUI>().Overlay.Add(new Kit().Surface(StoreWalls.Planks).Fill().With(tickets.Build(new()).At(Corner.Center)));
            tickets.Refresh();
        });
    }
}
