using LiveOps;

namespace Features;

static partial class MailParts
{
    const float RowHeight = 190;

    /// <summary>An envelope of the list: who wrote, what about, and whether something still lies in it.</summary>
    public static Button LetterRow(this Kit kit, MailBoxLetter letter, string date, Sprite portrait)
    {
        var ink = letter.IsClaimed ? Letters.Sand : 0x2C3566;
        var stamp = kit.SenderStamp(portrait, 124, letter.Stamp);
        stamp.Transform.LocalRotation = Rotations.Euler(0, 0, letter.IsClaimed ? 0 : 3);
        var from = kit.Text("mail_from", Letters.Caption(36), Senders.NameOf(Senders.Of(letter.Sender)).Localized(), date);
        var texts = kit.Column(8,
            kit.Value(letter.HeaderText, Letters.Value(48, ink) with { Align = TextAlign.Left }).Across(),
            kit.Row(10, kit.Icon(IconOf(letter.Icon), 44), from).Aligned(Corner.Left)).Aligned(Corner.Left).Grow();
        var content = kit.Row(24, stamp, texts, Contents(kit, letter)).Fill(new(40, 14));
        var group = content.Node.GetOrAdd<Group>();
        group.Alpha = letter.IsClaimed ? .6f : 1;
        var row = Make(letter.ReasonId, new Button());
        row.Node.Add(new Image(letter.IsClaimed ? MailSurfaces.OldEnvelope : MailSurfaces.Envelope));
        row.Node.Add(new LayoutItem { Height = RowHeight, Stretch = true });
        row.With(content);
        if (letter.IsNew)
            row.With(kit.NewMark(.62f));
        row.ShrinkWhilePressed(row, .97f);
        return row;
    }

    /// <summary>What can still be taken out, or the postmark of what is done.</summary>
    static Node Contents(Kit kit, MailBoxLetter letter) =>
        letter.IsClaimed ? kit.Icon(MailSurfaces.Postmark).Sized(200, 115)
        : letter.Rewards is [var only] ? kit.Chip(RewardLooks.Of(only).Icon, RewardLooks.Of(only).GetAmountText(only), 44)
        : letter.Rewards.Count > 0 ? kit.Icon(Icon.Gift, 92)
        : Node.Ui("nothing");

    static Sprite IconOf(MailboxItemIcon icon) => icon switch
    {
        MailboxItemIcon.Maintenance => Icon.Wrench,
        MailboxItemIcon.Official => Icon.Shield,
        MailboxItemIcon.Event => Icon.Calendar,
        MailboxItemIcon.Letter => Icon.Mail,
        MailboxItemIcon.Update => Icon.Road,
        MailboxItemIcon.Alert => Icon.Caution,
        MailboxItemIcon.Announcement => Icon.Bell,
        MailboxItemIcon.Gift => Icon.Gift,
        MailboxItemIcon.Gem => Icon.Gem,
        MailboxItemIcon.Trophy => Icon.Trophy,
        _ => Icon.Gear,
    };
}
