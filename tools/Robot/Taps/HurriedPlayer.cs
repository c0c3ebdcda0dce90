using System.Numerics;
using Art;
using Engine;
using Game;

namespace Robot;

/// <summary>
/// Knows what he wants, and has no patience: about once a second he taps what he would like next, and what doesn't answer he taps again. Notes the buttons
/// that look alive and aren't.
/// </summary>
sealed class HurriedPlayer(GameHost game, Randomness whim) : Toddler(game, whim)
{
    /// <summary>Seconds for which he taps in vain before he calls a button dead. The first ride down the mine takes five, in which nothing can be tapped.</summary>
    const double Patience = 7;

    /// <summary>Buttons after which a window has opened. A single time may be chance.</summary>
    readonly List<string> _doors = [];

    /// <summary>What is dead, and where he was then.</summary>
    public SortedSet<string> Dead { get; } = [];

    /// <summary>He builds where he sees a price. Other lots are out of his sight.</summary>
    public override double Help => .05;

    IQueuedEventsHolder? Holder => _game.Level!.Get<QueuedEventsController>().CurrentHolder;

    /// <summary>Where he is led. During a commercial, he doesn't see it.</summary>
    Rect? Arrow => _game.Level!.Get<MAds>().AdsShowing.CurrentValue ? null : Ui.Overlay.All<UIArrow>(includeInactive: false).FirstOrDefault()?.Target as Rect;

    public override void Act()
    {
        if (_whim.Chance(.02))
            PressEscape();
        if (_whim.Chance(.01))
            GoAway();
        if (Ui.Open<PlayerDialogueScreen>() is not null)
            Tap(Runtime.Screen.Size / 2);
        else if (Arrow is { } pointed && _whim.Chance(.8))
            Tap(Hand.PlaceOf(pointed));
        // Some windows ask whether he really wants to go.
        else if (IsHomesick && _whim.Chance(.6) && WayOut() is { } close)
            Tap(close);
        else if (Wanted() is var (button, place))
            Insist(button, place);
        else
            Tap(Things().FirstOrDefault());
    }

    /// <summary>
    /// Taps until something happens, or he has no more reason to expect it. If a button hears him and does nothing, it may be one for what is chosen already,
    /// and is dead only if it used to open something.
    /// </summary>
    void Insist(Button button, Vector2 place)
    {
        var (name, windows, isHeard, isAnswered) = ($"{button.Node.Parent!.Name}/{button.Node.Name}", Ui.OpenedWindows.Count, false, false);
        void Hear(Button clicked) => isHeard |= clicked == button;
        Runtime.Ui.ButtonClicked += Hear;
        for (var end = Runtime.Clock.UnscaledTime + Patience; Runtime.Clock.UnscaledTime < end && !isAnswered;)
        {
            var before = SeenBeside(button);
            Tap(place);
            isAnswered = !before.SetEquals(SeenBeside(button)) || Ui.Overlay.All<SpammedTip>(includeInactive: false).Any() || !LooksAlive(button, place);
        }
        Runtime.Ui.ButtonClicked -= Hear;
        if (Ui.OpenedWindows.Count > windows)
            _doors.Add(name);
        // A quest has nowhere to lead him if it is about the business whose window is open, and what has a mark as chosen stays so.
        else if (!isAnswered && (!isHeard || _doors.Count(name.Equals) > 1 && Ui.Open<UIBuildingWindow>() is null && !IsMarked(button)))
            Dead.Add($"{name} {(isHeard ? "does nothing" : "is deaf")}. Open: {string.Join(", ", Ui.OpenedWindows.Select(window => window.GetType().Name))}; "
                + $"the screen has {Holder?.GetType().Name ?? "nobody"}");
    }

    void Tap(Vector2 place)
    {
        Touch(place);
        Runtime.Play(_whim.Range(.25f, .9f));
        _game.EnterLevel();
    }

    (Button Button, Vector2 Place)? Wanted()
    {
        var seen = (from canvas in Runtime.Ui.Canvases
                    from button in canvas.Node.All<Button>(includeInactive: false)
                    where button.Node.IsUi
                    let place = Hand.PlaceOf(button.Rect)
                    where LooksAlive(button, place)
                    select (button, place, Wish: WishFor(button))).ToList();
        var choice = _whim.Range(0, 1f) * seen.Sum(one => one.Wish);
        foreach (var (button, place, wish) in seen)
            if ((choice -= wish) < 0)
                return (button, place);
        return null;
    }

    static float WishFor(Button button) => button switch
    {
        _ when button.Node.Get<UnlockBuyButton>() is not null || button.Node.GetInParents<LevelQuestPanel>() is { State: LevelQuestPanelState.Completed } => 12,
        KitButton { Look: var look } when look == Look.Orange || look == Look.Green => 4,
        _ when Closes(button.Node) => .5f,
        _ => 1,
    };

    /// <summary>
    /// Whether a player would expect an answer. He wouldn't where a lesson leads him, from a counter, or from a tab that is open; and gems are taken from
    /// nobody who taps in haste.
    /// </summary>
    bool LooksAlive(Button button, Vector2 place)
    {
        if (!button.IsRunning || !button.Interactable || button.IsBackdrop || button is KitButton { Gems: not null } || button.Node.Get<CurrencyPanel>() is not null
            || !IsOnScreen(place) || Arrow is not null || Ui.Open<FadeScreen>() is not null || IsOpen(button))
            return false;
        var admits = Runtime.Ui.Admits;
        Runtime.Ui.Admits = null;
        var seen = Runtime.Ui.TopmostAt(place);
        Runtime.Ui.Admits = admits;
        return seen?.Node.IsIn(button.Node) == true && button.Node.GetInParents<Group>() is null or { Alpha: > .4f };
    }

    static bool IsOpen(Button tab) => tab.Node.GetInParents<BottomBar>()?.Open == tab
        || tab.Node.GetInParents<Tabs>() is { Open: >= 0 } tabs && tabs.Node.All<Button>().ElementAtOrDefault(tabs.Open) == tab;

    static bool IsMarked(Button choice) => choice.Node.Children.Any(mark => mark.ActiveSelf && mark.Get<Image>()?.Sprite == Icon.Done);

    /// <summary>All that a tap could change, but for the button's own pictures and numbers that run anyway.</summary>
    HashSet<object> SeenBeside(Button tapped) =>
    [
        .. Ui.OpenedWindows.Select(window => (window, window.IsClosing)),
        .. from graphic in Ui.Canvas.Node.All<Graphic>(includeInactive: false)
           where graphic is Label || !graphic.Node.IsIn(tapped.Node)
           select graphic switch
           {
               Image image => (graphic, image.Sprite),
               Label label when !label.Text.Any(char.IsDigit) => (graphic, label.Text),
               _ => (object)graphic,
           },
        .. Ui.OpenedWindows[^1].Node.All<ScrollView>(includeInactive: false).Select(list => (list, Vector2.Round(list.Offset))),
        .. _game.Level!.Get<MLevelStats>().Stats.Stations.Values.Select(station => (station, station.UpgradedLevelNumber.Value)),
        Vector3.Round(_game.Level!.Get<MCamera>().WorldCamera.WorldToScreen(default)),
    ];
}
