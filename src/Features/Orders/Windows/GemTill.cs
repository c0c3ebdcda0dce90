namespace Features;

/// <summary>Takes gems. Players who have too few are shown where there are more.</summary>
sealed class GemTill(TipController tips, MAudio audio)
{
    /// <param name="buy">Returns false when the gems don't suffice.</param>
    public bool Sell(Func<bool> buy, KitButton button)
    {
        var isSold = buy();
        if (isSold)
            audio.Play(Effects.Purchase);
        else
            tips.ShowMissingGems(button.Rect);
        return isSold;
    }
}
