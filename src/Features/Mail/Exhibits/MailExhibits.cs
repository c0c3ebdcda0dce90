using Gallery;
using LiveOps;

namespace Features;

sealed class MailExhibits : IExhibits
{
    static readonly Reward[] Gifts =
    [
        new(RewardId.CurrencyGem, RewardType.Currency, 50), new(RewardId.CurrencyHammer, RewardType.Currency, 12),
        new(RewardId.CurrencyBourbon, RewardType.Currency, 300),
        new(RewardId.ChestEpic, RewardType.Chest, 1), new(RewardId.CurrencyAdTicket, RewardType.Currency, 3), new(RewardId.GemBooster, RewardType.GemBooster, 1),
    ];

    /// <summary>What an event pays afterwards to a player who has never claimed anything.</summary>
    internal static IReadOnlyList<Reward> ManyGifts { get; } =
    [
        .. Gifts, .. Gifts, .. Reagents.All.Select(item => item.AsReward(40, RewardSource.None)), new(RewardId.ChestCommon, RewardType.Chest, 1), new(RewardId.ChestRare, RewardType.Chest, 2),
        new(RewardId.VaultCardRandomCommon, RewardType.VaultCard, 1), new(RewardId.VaultCardRandomRare, RewardType.VaultCard, 1), new(RewardId.VaultCardRandomEpic, RewardType.VaultCard, 1),
    ];

    public IEnumerable<Exhibit> List()
    {
        yield return Letter("letter-first", Rusty("The pump is yours", "letter_welcome_body", 1));
        yield return Letter("letter-gifts", Rusty("Pump two burps", "mail_rusty_text", 4));
        yield return Letter("letter-six-gifts", Rusty("Pump two burps", "mail_sabrina_text", 6) with { Sender = "Sabrina", Face = "Turner", Stamp = "Epic" });
        yield return Letter("letter-many-gifts", Rusty("Pump two burps", "mail_rusty_text", 0) with { Rewards = ManyGifts });
        yield return Letter("letter-claimed", Rusty("Good behavior", "mail_release_text", 3) with { Sender = "Crane", Status = MailboxItemStatus.Claimed });
        yield return Letter("letter-news", Rusty("The road has changed", "update_note_0.6.0", 0) with { Sender = "Lily", Icon = MailboxItemIcon.Update });
        yield return WindowExhibit.Of<RegularMailBoxLetterScreen>(Claim, "letter-claiming");
        yield return WindowExhibit.Of<SettingsPopup>((_, level) => SettingsPopup.OpenAt(level.Get<MUI>(), level.Get<MailTab>()), "mailbox-empty");
        yield return WindowExhibit.Of<SettingsPopup>((_, level) =>
        {
            var (letters, clock) = (level.Get<LocalLetters>(), level.Get<Runtime>());
            level.Get<FeatureGates>().Of("mailbox").Open();
            clock.Play(1);
            foreach (var mail in level.Get<ScriptedMailsService>().AllMails)
            {
                letters.TryAdd(new(mail.Id, mail.TitleKey, mail.BodyKey, [.. Gifts.Take(mail.Id.Length % 3)]) { Sender = mail.Sender, Icon = mail.Icon });
                clock.Play(.1);
            }
            letters.TryMark("victor_survey", MailboxItemStatus.Claimed);
            letters.TryMark("boone_postcard", MailboxItemStatus.Claimed);
            letters.TryMark("sabrina_forest", MailboxItemStatus.Viewed);
            SettingsPopup.OpenAt(level.Get<MUI>(), level.Get<MailTab>());
        }, "mailbox");
    }

    static Exhibit Letter(string name, MailBoxLetter letter) => WindowExhibit.Of<RegularMailBoxLetterScreen>(
        (screen, level) => screen.OpenByFade((letter with
        {
            Received = level.Get<FairClock>().Now, HeaderText = letter.HeaderText.LocalizedOrTerm(), BodyText = letter.BodyText.Localized(),
        }).To("June")), name);

    static void Claim(RegularMailBoxLetterScreen screen, Scope level)
    {
        level.Get<FeatureGates>().Of("mailbox").Open();
        level.Get<Runtime>().Play(1);
        level.Get<LocalLetters>().TryAdd(new("gifts", "mail_boone_header", "mail_boone_text", Gifts[..3]) { Sender = Cast.Boone.Name });
        screen.OpenByFade(level.Get<MailBoxController>().Letters.CurrentValue[0]);
        level.Get<Runtime>().Play(2);
        screen.Node.All<KitButton>().First(button => button.CanClick).Click();
    }

    static MailBoxLetter Rusty(string header, string body, int gifts) => new("sample", "sample", MailboxItemStatus.Viewed, Received: default)
    {
        HeaderText = header, BodyText = body, Sender = Cast.Rusty.Name, Icon = MailboxItemIcon.Letter, Rewards = Gifts[..gifts],
    };
}
