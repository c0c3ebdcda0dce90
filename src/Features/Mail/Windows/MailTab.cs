using R3;

namespace Features;

/// <summary>All letters, in the settings.</summary>
sealed class MailTab : ISettingsTab, IMailbox, IDisposable
{
    readonly MailBoxController _mailbox;
    readonly MUI _ui;
    readonly FairClock _clock;
    readonly Portraits _portraits;

    public MailTab(MailBoxController mailbox, MUI ui, FairClock clock, Portraits portraits)
    {
        (_mailbox, _ui, _clock, _portraits) = (mailbox, ui, clock, portraits);
        News = mailbox.Letters.Select(letters => letters.Count(letter => letter.IsNew)).ToReadOnlyReactiveProperty();
    }

    public string Name => "settings_tab_mail";
    public ReadOnlyReactiveProperty<int> News { get; }

    public Node Build(Kit kit)
    {
        var panel = Node.Ui("mail");
        panel.Add(new Following(_mailbox.Letters, Show));
        return panel;

        void Show(IReadOnlyList<MailBoxLetter> letters)
        {
            var place = panel.All<ScrollView>().FirstOrDefault()?.Offset.Y ?? 0;
            panel.Holding(letters.Count == 0 ? kit.Empty(Icon.Mail, "mail_empty").Fill() : List(kit, letters));
            if (place <= 0 || panel.All<ScrollView>().FirstOrDefault() is not { } list)
                return;
            Runtime.Current.Ui.LayOut(panel.Rect);
            list.Offset = new(0, Math.Min(place, list.Range.Y));
        }
    }

    public IReadOnlyList<IReadOnlyList<Reward>> NewsOf(string kind) => [.. _mailbox.Letters.CurrentValue.Where(letter => letter.IsNews && letter.Kind == kind).Select(letter => letter.Rewards)];
    public Window Open() => SettingsPopup.OpenAt(_ui, this);

    public void Dispose() => News.Dispose();

    Node List(Kit kit, IReadOnlyList<MailBoxLetter> letters)
    {
        var list = kit.List([.. letters.Select(letter => Row(kit, letter))]);
        if (!letters.Any(letter => letter.IsClaimed))
            return list.Fill();
        var delete = kit.Button(Look.Red, "mail_delete").Sized(620, 110);
        delete.Clicked += () =>
        {
            // Another letter appears in the same place, and taps that are still coming aren't meant for it.
            Runtime.Current.Pointers.LetRest();
            _mailbox.DeleteAllClaimed();
        };
        return kit.Column(Kit.Gap, list, delete).Fill();
    }

    Node Row(Kit kit, MailBoxLetter letter)
    {
        var row = kit.LetterRow(letter, letter.DateText(_clock), _portraits.Of(Senders.FaceOf(letter)));
        row.Clicked += () => _ui.ShowModeledWindowByFade<RegularMailBoxLetterScreen, MailBoxLetter>(letter, WindowOpenSource.Manual);
        return row;
    }

    /// <summary>For as long as the settings are open.</summary>
    sealed class Following(Observable<IReadOnlyList<MailBoxLetter>> letters, Action<IReadOnlyList<MailBoxLetter>> show) : Component
    {
        protected override void OnCreate() => Own(letters.Subscribe(show));
    }
}
