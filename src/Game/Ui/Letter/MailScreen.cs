namespace Game;

/// <summary>Shows a letter that the hero has found. The player opens it and reads along. The caller closes the window.</summary>
public sealed partial class MailScreen : ModeledWindow<Letter>
{
    const float SecondsPerLetter = .02f, OpeningTime = 1, ReadingTime = 2;

    readonly Signal _opened = new(), _read = new();

    public override bool Temporary => true;

    /// <summary>Ends when the player has tapped the envelope.</summary>
    public Task OnMailOpenedAsync(CancellationToken token) => _opened.Wait(token);

    /// <summary>Ends when the whole letter is there and the player has tapped again.</summary>
    public Task OnCloseClickedAsync(CancellationToken token) => _read.Wait(token);

    private protected override Button? Anywhere => _tap;

    protected override void OnOpened()
    {
        base.OnOpened();
        Play(OpenToken).Detach();
    }

    async Task Play(CancellationToken token)
    {
        await Appear().Wait(token);
        await AskForTap("Tap to open", token);
        _opened.Fire();
        Unfold();
        await Wait.UnscaledSeconds(OpeningTime, token);
        foreach (var text in _texts)
            await Type(text, token);
        await Wait.UnscaledSeconds(ReadingTime, token);
        await AskForTap("tap_to_continue", token);
        _read.Fire();
    }

    async Task AskForTap(string hint, CancellationToken token)
    {
        _hint.SetText(hint);
        _ = _hint.FadeTo(1, .2f).Unscaled();
        await _tap.NextClick(token);
        _ = _hint.FadeTo(0, .2f).Unscaled();
    }

    /// <summary>Writes a text letter by letter. A tap shows the rest of this text at once, but not the next one.</summary>
    async Task Type(Label text, CancellationToken token)
    {
        var letters = text.Layout.CharacterCount;
        await Flow.Race(token, text.TypeTo(letters, letters * SecondsPerLetter).Ease(Ease.Linear).Unscaled().Wait, _tap.NextClick);
        text.KillTweens();
        text.ShownCharacters = int.MaxValue;
    }
}

/// <summary>What a letter says, by the keys of its texts.</summary>
public sealed record Letter(string Text, string Signature);
