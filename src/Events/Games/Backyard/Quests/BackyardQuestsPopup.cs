using R3;

namespace Events;

/// <summary>What Vivian pays shovels for.</summary>
public sealed class BackyardQuestsPopup : Window, IPartOf<BackyardScreen>
{
    BackyardQuests _quests;
    GuidedQuestController _guides;
    TipController _tips;
    MUI _ui;
    Linker _level;
    ColumnLayout _list;

    void Construct(BackyardQuests quests, GuidedQuestController guides, TipController tips, MUI ui, Linker level) =>
        (_quests, _guides, _tips, _ui, _level) = (quests, guides, tips, ui, level);

    protected override Node Build(Kit kit) => kit.PicturePopup("backyard_work", HeaderLook.Red, kit.Person(Cast.Vivian, "Explain"),
        kit.Tag("backyard_work_tag".Localized(_quests.All.Max(quest => (int?)quest.Loops) ?? 1), TagLook.Navy), _list = kit.Column(Kit.Gap)).ClosedByBackdrop();

    protected override void OnOpened()
    {
        base.OnOpened();
        Fill();
    }

    protected override void OnClosed() => _list.Node.DestroyChildren();

    /// <summary>What pays now, then what is nearly done.</summary>
    void Fill()
    {
        _list.Node.DestroyChildren();
        foreach (var quest in _quests.All.OrderBy(quest => quest.WasRewardGot).ThenByDescending(quest => quest.Fraction))
        {
            var row = DailyChallengeQuestView.Create(new(), quest.Icon, quest.Tones, quest.Description, quest.Reward);
            row.Button.Clicked += () => Answer(quest, row);
            row.Follow(quest, onStateChanged: () => { });
            _list.With(row);
        }
    }

    void Answer(Quest quest, DailyChallengeQuestView row)
    {
        if (quest.IsReady)
        {
            _quests.Claim(quest, row.TokenIcon);
            Fill();
        }
        else if (_guides.IsGuided(quest))
            Lead(quest).Detach();
        else
            _tips.ShowTip(quest.Hint.Length > 0 ? quest.Hint : "backyard_work_hint", row.Button.Rect);
    }

    /// <summary>The work is out on the highway.</summary>
    async Task Lead(Quest quest)
    {
        var page = _ui.GetWindow<BackyardScreen>();
        CloseByFade();
        page.CloseByFade();
        await page.WaitClosed(_level.Token);
        _guides.TryProcess(quest);
    }
}
