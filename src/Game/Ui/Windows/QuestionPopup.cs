namespace Game;

/// <summary>Asks whoever is about to lose or leave something whether he means it. Closing it is a no.</summary>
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

    /// <summary>Both answers, side by side.</summary>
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
        return kit.Row(Kit.WideGap, stay, YesButton);
    }
}
