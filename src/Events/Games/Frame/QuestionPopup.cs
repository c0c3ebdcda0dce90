namespace Events;

/// <summary>Asks whoever is about to leave something behind whether he means it. Closing it is a no.</summary>
public abstract class QuestionPopup : Window
{
    bool _isSure;

    /// <returns>Whether he goes on.</returns>
    public async Task<bool> AskAsync(CancellationToken token)
    {
        _isSure = false;
        await WaitClosed(token);
        return _isSure;
    }

    /// <summary>Both answers, side by side.</summary>
    protected Node Answers(Kit kit, string no, string yes)
    {
        var (stay, go) = (kit.Button(Look.Green, no), kit.Button(Look.Orange, yes));
        stay.Clicked += CloseByFade;
        go.Clicked += () =>
        {
            _isSure = true;
            CloseByFade();
        };
        return kit.Row(stay, go);
    }
}
