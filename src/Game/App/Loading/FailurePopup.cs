using Engine;

namespace Game;

/// <summary>Something that the game needs has failed. The player can try again, and take the reason to somebody who understands it.</summary>
public sealed class FailurePopup(KitButton retry) : Component
{
    public Task Retry(CancellationToken token) => retry.NextClick(token);
}

partial class Kit
{
    public FailurePopup FailurePopup(Exception exception)
    {
        var copy = Button(Look.Blue, "failure_copy");
        copy.Clicked += () => Runtime.Current.Host.Clipboard = exception.ToString();
        var retry = Button(Look.Green, "failure_retry");
        var popup = Popup("failure_title", HeaderLook.Red,
        [
            Paragraph("failure_text", 1000),
            Value(exception.Message, Letters.Paragraph(35, Letters.Sand)).Across(),
            Row(WideGap, copy, retry),
        ]);
        popup.CloseButton.Node.ActiveSelf = false;
        return Make("failure", new FailurePopup(retry)).Fill().With(popup);
    }
}
