using System.Numerics;

namespace Game;

/// <summary>The quests on the main screen: a panel on each side of the main button, and the chapter's rewards below the level's stars.</summary>
public sealed class LevelQuestViewContainer : Component
{
    const float LevelUpButtonBigScale = 1.1f;

    readonly Group _group = new();

    public IReadOnlyList<LevelQuestPanel> Panels { get; private init; }

    public LevelQuestRewardContainer RewardContainer { get; private init; }

    /// <summary>Where a new quest shows itself.</summary>
    internal Rect QuestAppearPoint { get; private init; }

    /// <param name="isTrio">Three stand in one row, above the main button.</param>
    internal static LevelQuestViewContainer Create(Kit kit, bool isTrio = false)
    {
        const float fromMiddle = 424, aboveBottom = 230;
        var container = new LevelQuestViewContainer
        {
            Panels = isTrio
                ? [.. Enumerable.Range(0, 3).Select(place => Narrow(kit, place))]
                :
                [
                    LevelQuestPanel.Create(kit).At(Corner.Bottom, -fromMiddle, aboveBottom).Lies(panel => panel.At(Corner.BottomLeft, 30, 30)),
                    LevelQuestPanel.Create(kit).At(Corner.Bottom, fromMiddle, aboveBottom).Lies(panel => panel.At(Corner.BottomLeft, 510, 30)),
                ],
            RewardContainer = LevelQuestRewardContainer.Create(kit).At(Corner.Top, 0, -304).Lies(chapter => chapter.At(Corner.BottomLeft, 62, 262)),
            QuestAppearPoint = Node.Ui("appear point").At(Corner.Bottom, Corner.Center, 0, 640).Rect,
        };
        var node = Node.Ui("quests").Fill();
        node.Add(container._group);
        node.Add(container);
        return container.With([container.RewardContainer.Node, container.QuestAppearPoint.Node, .. container.Panels.Select(panel => panel.Node)]);
    }

    static LevelQuestPanel Narrow(Kit kit, int place)
    {
        const float width = 426, step = 434, aboveBottom = 226;
        return LevelQuestPanel.Create(kit, width).At(Corner.Bottom, (place - 1) * step, aboveBottom).Lies(panel => panel.At(Corner.BottomLeft, 30 + place * (step + 10), 30));
    }

    /// <summary>The first that shows a quest.</summary>
    public LevelQuestPanel? GetActivePanel() => Panels.FirstOrDefault(panel => panel.Bound);

    public LevelQuestPanel? FindPanel(string prefsKey) => Panels.FirstOrDefault(panel => panel.Quest?.PrefsKey == prefsKey);

    public void FadeOut(float duration) => Fade(0, duration).Ease(Ease.Linear);

    public void FadeIn(float duration, Ease ease) => Fade(1, duration).Ease(ease);

    /// <summary>The level is done: the chapter's strip leaves, and the way on is all that calls for the player.</summary>
    public Task AnimateMapTransition(Node levelUpButton, CancellationToken token)
    {
        var transition = new Sequence(this);
        foreach (var (index, reward) in RewardContainer.AllButtons.Index())
            transition.Join(reward.ScaleTo(0, .3f).Ease(Ease.InBack).Delay(.15 * index));
        return transition
            .Append(RewardContainer.ScaleTo(new Vector3(0, 1, 1), .6f).Ease(Ease.InSine))
            .Join(levelUpButton.PunchScale(.25f, .6f, vibrato: 1).Delay(.2))
            .Append(levelUpButton.ScaleTo(LevelUpButtonBigScale, .6f).Ease(Ease.OutBack))
            .Call(() => SetMapCompletedTransition(levelUpButton))
            .Append(levelUpButton.PunchScale(.2f, .4f, vibrato: 1))
            .Wait(token);
    }

    /// <summary>Puts everything at once where <see cref="AnimateMapTransition"/> ends.</summary>
    public void SetMapCompletedTransition(Node levelUpButton)
    {
        RewardContainer.Transform.LocalScale = Vector3.Zero;
        levelUpButton.Transform.LocalScale = new(LevelUpButtonBigScale);
        var glow = new Kit().Icon(Surfaces.Aura(0xFFE98A, 57)).Fill();
        glow.Node.Add(new Pulse(glow, period: 1.4f));
        levelUpButton.Add(glow);
        glow.Node.MoveToBack();
    }

    internal void DisposeAnimations()
    {
        foreach (var panel in Panels)
            panel.DisposeAnimations();
    }

    Tween<float> Fade(float alpha, float duration)
    {
        _group.KillTweens();
        _group.BlocksTaps = alpha > 0;
        return _group.FadeTo(alpha, duration).From(1 - alpha);
    }
}
