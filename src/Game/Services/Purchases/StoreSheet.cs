using LiveOps;

namespace Game;

/// <summary>Names product and price, and asks whether the player wants it.</summary>
sealed partial class StoreSheet(Sale sale) : SceneFader
{
    KitButton _buy, _cancel;
    Popup _popup;
    Tabs _cards;
    Label _outcome;

    protected override float FadeInTime => .2f;

    /// <summary>The chosen card, or null when the player doesn't buy.</summary>
    public async Task<TestCard?> Ask(CancellationToken token)
    {
        try
        {
            await FadeIn(token);
            var answer = await Flow.Race(token, _buy.NextClick, _cancel.NextClick, _popup.CloseButton.NextClick);
            // One tap too many mustn't buy what lies below.
            Runtime.Current.Pointers.LetRest();
            await FadeOut(token);
            return answer == 0 ? (TestCard)_cards.Open : null;
        }
        finally
        {
            Clear();
        }
    }

    protected override void OnStart()
    {
        _cards.Picked += Choose;
        Choose(0);
        // BUY may lie where the price was.
        Runtime.Current.Pointers.LetRest();
    }

    void Choose(int card)
    {
        _cards.Open = card;
        _outcome.SetText("store_outcome_" + (TestCard)card);
    }
}
