namespace Features;

/// <summary>Takes gems. Whoever has too few is shown where there are more.</summary>
sealed class GemTill(TipController tips, MAudio audio, IEnumerable<IShop> shops)
{
    /// <param name="buy">Says no when the gems don't suffice.</param>
    public bool Sell(Func<bool> buy, KitButton button)
    {
        if (buy())
        {
            audio.Play(Effects.Purchase);
            return true;
        }
        audio.Play(Effects.Error);
        if (shops.Only() is { IsOpen: true } shop)
            shop.Show(ShopPlace.Gems);
        else
            tips.ShowTip("missing_gems", button.Rect);
        return false;
    }
}
