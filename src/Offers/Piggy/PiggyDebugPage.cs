namespace Offers;

/// <summary>Feeds the piggy bank, where one is on offer.</summary>
sealed class PiggyDebugPage(PiggyBankGemController gems, PiggyBankOfferService piggy, MUI ui) : IDebugPage
{
    public string Name => "Piggy bank";

    [DebugAction("Feed it gems")]
    string Feed(int amount)
    {
        if (piggy.Detail.CurrentValue is null)
            return "none is on offer";
        gems.Add(Math.Max(0, amount));
        return $"{gems.CurrentAmount}";
    }

    [DebugAction("Open")]
    string Open()
    {
        if (piggy.Detail.CurrentValue is null)
            return "none is on offer";
        ui.ShowWindowByFade<PiggyBankScreen>(WindowOpenSource.Manual);
        return "";
    }
}
