using R3;

namespace Features;

/// <summary>Stands at the side of the main screen while there are letters that the player hasn't read.</summary>
sealed class MailBoxButton(MailBoxController mailbox, MailTab tab, Linker level) : ISideButton
{
    public GameScreenScrollElementType Type => GameScreenScrollElementType.Mailbox;

    public RoundButton Build(Kit kit)
    {
        var button = kit.RoundEventButton(Icon.Mail, new(0x7FE0D0, 0x1E9C94));
        button.Clicked += () => tab.Open();
        level.Own(mailbox.Letters.Select(letters => letters.Count(letter => letter.IsNew)).Subscribe(unread =>
        {
            button.Node.ActiveSelf = unread > 0;
            button.Badge.Count = unread;
            if (unread > 0)
                MailParts.Prepare().Detach();
        }));
        return button;
    }
}
