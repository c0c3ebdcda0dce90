namespace Events;

/// <summary>The screen over an event's level: the usual one, with the event's pass and a way home.</summary>
public sealed class LevelEventGameScreen : GameScreen
{
    MSceneLoader _levels;
    EventPass _pass;
    PassDesk _desk;

    public Button ExitButton { get; private set; }
    public Button PassButton { get; private set; }

    void Construct(MSceneLoader levels, LevelEvents events, EventPasses passes, PassDesk desk) => (_levels, _pass, _desk) = (levels, passes[events.Here!], desk);

    public override bool HasQuestTrio => true;

    protected override Node Top(Kit kit) => Node.Ui("top").Fill().With(
        QuestReader(kit),
        PassButton = PassBar.Make(kit, _pass.Event).At(Corner.Top, -20, -158).Lies(bar => bar.At(Corner.TopLeft, 1200, -28)),
        ExitButton = kit.RoundButton(Icon.Road).At(Corner.TopRight, -31, -172).Lies(exit => exit.At(Corner.TopRight, -172, -20)));

    /// <summary>The face of the event's machine looks over the middle quest, and wants to know what it says.</summary>
    Node QuestReader(Kit kit) => Kit.Make("reader", _pass.Event.Machine?.Face?.Invoke() ?? _pass.Event.Pass.Face(), 380, 324)
        .At(Corner.Bottom, 0, 312).Lies(face => face.Rect.LocalScale = default).Node;

    /// <summary>What the machine plays for, and what the managers work for.</summary>
    protected override IReadOnlyList<CurrencyPanel> Others(Kit kit) =>
        [.. new[] { _pass.Event.Machine?.Token, _pass.Event.Recipe.Managers.Currency.AsLoot(0).ID }.OfType<RewardId>().Select(currency => kit.Tokens(currency, canBuy: false, width: 182))];

    public override Tones BarTones => _pass.Event.Machine?.Panel ?? base.BarTones;

    protected override void OnAwakeInner()
    {
        base.OnAwakeInner();
        ExitButton.Clicked += _levels.ReturnFromLevelEventLevel;
        PassButton.Clicked += () => _desk.Show(_pass);
    }
}
