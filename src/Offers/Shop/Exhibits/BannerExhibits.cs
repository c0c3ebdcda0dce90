using Gallery;

namespace Offers;

sealed class BannerExhibits : IExhibits
{
    public IEnumerable<Exhibit> List()
    {
        yield return new LevelExhibit("shop", "shop-banners", level =>
        {
            var kit = new Kit();
            var banners = level.All<IShopSection>().Where(section => section.Place == ShopPlace.Offers).Select(section =>
            {
                var banner = Node.Ui("banner").Sized(IShopSection.OfferWidth, IShopSection.OfferHeight).With(section.Build(kit).Fill());
                section.Refresh();
                return banner;
            });
            level.Get<MUI>().Overlay.Add(kit.Surface(StoreWalls.Planks).Fill().With(kit.Column(50, [.. banners]).Fill()));
        });
        yield return new LevelExhibit("shop", "shop-season-tickets", level => level.Get<MUI>().Overlay.Add(
            new Kit().Surface(StoreWalls.Planks).Fill().With(level.Get<SeasonTicketsSection>().Build(new()).At(Corner.Center))));
    }
}
