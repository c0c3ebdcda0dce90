using Gallery;

namespace Offers;

sealed class DiscountExhibits : IExhibits
{
    public IEnumerable<Exhibit> List()
    {
        yield return new("kit", "old-price", game =>
        {
            var (kit, view) = (new Kit(), new Kit().OldPrice());
            view.Show(250, 212);
            Interface.Show(game, kit.PriceButton(Look.Blue, Icon.Gem, "212").Sized(359, 120).With(view.At(Corner.TopRight, Corner.Center, -40, 0)));
        });
    }
}
