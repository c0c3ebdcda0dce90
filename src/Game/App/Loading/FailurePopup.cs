namespace Game;

/// <summary>Something that the game needs has failed. The player can try again, and take the reason to somebody who understands it.</summary>
public sealed class FailurePopup(KitButton retry) : Component
{
    public Task Retry(CancellationToken token) => retry.NextClick(token);
}

partial class Kit
{
    /// <param name="support">Given when trying again hasn't helped.</param>
    public FailurePopup FailurePopup(Exception exception, Func<string, bool>? support)
    {
        // The innermost exception names the cause; those around it only tell who was waiting.
        var reason = exception.GetBaseException().Message;
        var retry = Button(Look.Green, "failure_retry");
        var popup = Popup("failure_title", HeaderLook.Red,
        [
            Paragraph(support is null ? "failure_text" : "failure_text_again", 1000),
            Value(reason, Letters.Paragraph(35, Letters.Sand)).Across(),
            Row(WideGap, support is null ? CopyButton(exception.ToString()) : SupportButton(support, reason), retry),
        ]);
        popup.CloseButton.Node.ActiveSelf = false;
        return Make("failure", new FailurePopup(retry)).Fill().With(popup);
    }

    /// <summary>For screens from which the settings can't be reached.</summary>
    /// <param name="support">As <see cref="SupportMail.TryReport"/>.</param>
    public KitButton SupportButton(Func<string, bool> support, string details)
    {
        var button = Button(Look.Blue, "failure_support");
        button.Clicked += () =>
        {
            if (!support(details))
                button.Text = "failure_copied";
        };
        return button;
    }

    KitButton CopyButton(string details)
    {
        var button = Button(Look.Blue, "failure_copy");
        button.Clicked += () => (Runtime.Current.Host.Clipboard, button.Text) = (details, "failure_copied");
        return button;
    }
}
