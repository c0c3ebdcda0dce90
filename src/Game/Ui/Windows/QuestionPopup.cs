using Engine;

namespace Game;

/// <summary>Asks whether the player really wants to leave or lose something. Closing the popup means no.</summary>
public abstract class QuestionPopup : Window
{
    bool _isSure;

    public KitButton YesButton { get; private set; }

    /// <returns>Whether the player has said yes.</returns>
    public async Task<bool> AskAsync(CancellationToken token)
    {
        _isSure = false;
        await WaitClosed(token);
        return _isSure;
    }

    /// <summary>The buttons for both answers, side by side.</summary>
    protected Node Answers(Kit kit, string no, string yes, Look? look = null)
    {
        var stay = kit.Button(Look.Green, no);
        YesButton = kit.Button(look ?? Look.Orange, yes);
        stay.Clicked += CloseByFade;
        YesButton.Clicked += () =>
        {
            _isSure = true;
            CloseByFade();
        };
        return kit.Row(stay, YesButton);
    }
}
