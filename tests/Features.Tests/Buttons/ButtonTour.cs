using System.Numerics;
using System.Text.RegularExpressions;
using Events;

namespace Features.Tests;

/// <summary>Goes wherever buttons lead, presses each one there, and notes which of them leave a player without an answer.</summary>
/// <param name="known">Pages that other tours look through.</param>
sealed class ButtonTour(Newcomer player, params Type[] known)
{
    /// <summary>How many buttons are pressed of those that are alike, as in a list.</summary>
    const int Alike = 3;

    readonly HashSet<Type> _seen = [.. known];
    Action _enter;
    Type _start;

    public List<string> Complaints { get; } = [];
    public HashSet<string> Pages => [.. _seen.Select(page => page.Name)];

    Window Top => player.Ui.OpenedWindows[^1];
    IEnumerable<SpammedTip> Tips => player.Ui.Overlay.All<SpammedTip>(includeInactive: false);
    Button? WayOut => Top.Node.All<KitButton>(includeInactive: false).FirstOrDefault(button => button is { Node.Name: "Close", CanClick: true });

    /// <summary>A mini-game is still showing what came of the last button.</summary>
    bool IsPlaying => Top is GamePage && player.Game.Level!.All<IMiniGame>().Any(game => game is { Event.IsJoined.CurrentValue: true, IsIdle: false });

    static bool IsPaying => Runtime.Current.Scenes.All<StoreSheet>().Any();

    /// <param name="enter">Opens the page at which it begins, from the road.</param>
    public void Go(Action enter)
    {
        _enter = enter;
        enter();
        _start = Top.GetType();
        Wait(1);
        if (_seen.Add(_start))
            PressAll(_start, []);
    }

    void PressAll(Type page, Step[] way)
    {
        var pressed = new HashSet<Step>();
        var restless = Watch(() => Wait(1.1));
        while (Next() is { Button: { } button, Step: var step })
        {
            pressed.Add(step);
            if (!Reach(button))
                continue;
            var name = $"{page.Name}{step.Path} {string.Join(" ", button.Node.All<Label>(includeInactive: false).Select(label => label.Text))}";
            var (busy, waiting) = (Watch(() => Wait(.4)), player.Get<QueuedEventsController>().HasPendingEvents);
            var changes = Watch(() => Press(button));
            if (Top.GetType() == page && !IsPaying)
            {
                if (player.Get<QueuedEventsController>().HasPendingEvents && !waiting)
                    Complaints.Add($"{name} lets something wait");
                else if (!changes.Except(restless).Except(busy).Any() && !Stirs(step))
                    Complaints.Add($"{name} is dead");
                continue;
            }
            if (_seen.Add(Top.GetType()) && WayOut is not null)
                PressAll(Top.GetType(), [.. way, step]);
            // A window that opens there by itself does so only once, so the second try gets through.
            if (Walk(way) != page && Walk(way) != page)
                return;
        }

        (Button Button, Step Step) Next()
        {
            Wait(.6);
            // The show may also ask the player something, and wait for that.
            for (var seconds = 0; IsPlaying && seconds < 10; seconds++)
                Wait(1);
            return Buttons().FirstOrDefault(button => !pressed.Contains(button.Step));
        }
    }

    /// <summary>Lets time pass in long frames: nobody looks.</summary>
    void Wait(double seconds)
    {
        for (; seconds > 0; seconds -= .1)
            player.Game.Runtime.Step(.1);
    }

    /// <summary>From the road, by the same buttons as the first time.</summary>
    /// <returns>The page that is reached, if it is.</returns>
    Type? Walk(Step[] way)
    {
        if (IsPaying)
            TestShop.Answer(null);
        for (var back = 0; back < 20 && Top is not GameScreen; back++)
        {
            if (Top is LootBoxScreen or ManagerChestOpenScreen)
                player.OpenChests();
            else
                (WayOut ?? Top.Node.All<Button>(includeInactive: false).LastOrDefault(button => button.CanClick))?.Click();
            Wait(1);
            player.Game.EnterLevel();
        }
        if (Top.GetType() != _start)
        {
            _enter();
            Wait(1);
        }
        foreach (var step in way)
            if (Find(step) is { } button && Reach(button))
                Press(button);
            else
                return null;
        return Top.GetType();
    }

    /// <summary>Scrolls a button to where a finger can press it.</summary>
    /// <param name="fromEnd">Scrolls other lists to their end first: a button that leads to a place in one of them does nothing if it is there already.</param>
    bool Reach(Button button, bool fromEnd = false)
    {
        foreach (var list in Top.Node.All<ScrollView>(includeInactive: false))
            list.Position = fromEnd ? new(1, 0) : new(0, 1);
        for (var list = button.Node.GetInParents<ScrollView>(); list is not null; list = list.Node.Parent?.GetInParents<ScrollView>())
            list.Center(button.Rect);
        player.Game.Runtime.Step();
        return player.Game.Runtime.Ui.TopmostAt(Hand.PlaceOf(button.Rect))?.Node.GetInParents<IClickable>() == button;
    }

    void Press(Button button)
    {
        foreach (var tip in Tips.ToArray())
            tip.TryFree();
        player.Tap(button.Node);
        player.Game.EnterLevel();
    }

    /// <summary>Whether a button does anything. Some only shake their head, or take their time.</summary>
    bool Stirs(Step step)
    {
        var (moving, moved) = (new HashSet<Node>(), new HashSet<Node>());
        Follow(moving, () => Wait(2));
        if (Find(step) is not { } button || !Reach(button, fromEnd: true))
            return true;
        var changes = Watch(() => Follow(moved, () => Press(button)));
        return moved.Except(moving).Any() || changes.OfType<ScrollView>().Any();

        void Follow(HashSet<Node> found, Action action)
        {
            var places = Top.Node.SelfAndDescendants(includeInactive: false).ToDictionary(node => node, node => node.Transform.LocalPosition);
            using (player.Game.Runtime.Loop.On(Phase.LateUpdate, () => found.UnionWith(places.Where(place => place.Key.Transform.LocalPosition != place.Value).Select(place => place.Key)), "watching"))
                action();
        }
    }

    Button? Find(Step step) => Buttons().FirstOrDefault(button => button.Step == step).Button;

    /// <summary>All buttons of the topmost window, also grey ones, which say why they are. Left out are the way out, and what is open already.</summary>
    IEnumerable<(Button Button, Step Step)> Buttons() =>
        from place in Top is GameScreen ? [Top.Node, player.Ui.Canvas.Node.All<BottomGameScreenPanel>().Single().Node] : new[] { Top.Node }
        from button in place.All<Button>(includeInactive: false)
        where button is { IsBackdrop: false, CanClick: true } or KitButton { Interactable: false }
            && button is not BottomTab { Back.Node.ActiveSelf: true } && button != WayOut
            && !(button.Node.GetInParents<Tabs>() is { Open: >= 0 } tabs && tabs.Node.All<Button>().ElementAt(tabs.Open) == button)
        group button by PathOf(button.Node) into alike
        from one in alike.Take(Alike).Index()
        select (one.Item, new Step(alike.Key, one.Index));

    string PathOf(Node node) => node == Top.Node || node.Parent is null ? "" : $"{PathOf(node.Parent)}/{Regex.Replace(node.Name, @" \d+$", "")}";

    /// <returns>What changes during the action.</returns>
    HashSet<object> Watch(Action action)
    {
        var before = Look();
        action();
        before.SymmetricExceptWith(Look());
        return [.. before.Select(change => change.Thing)];
    }

    /// <summary>What a player sees of the windows and the road.</summary>
    HashSet<(object Thing, object? Look)> Look() =>
    [
        .. from graphic in player.Ui.Canvas.Node.All<Graphic>(includeInactive: false)
           where graphic.Node.GetInParents<SpammedTip>() is null
           select ((object)graphic, graphic switch { Label label => label.Text, Image image => (object?)image.Sprite, _ => null }),
        .. Tips.Select(tip => (new object(), (object?)null)),
        .. Top.Node.All<ScrollView>(includeInactive: false).Select(list => ((object)list, (object?)Vector2.Round(list.Offset / 10))),
        (typeof(MCamera), player.Get<MCamera>().WorldCamera.WorldToScreen(default)),
    ];

    /// <summary>One of the buttons with the same path.</summary>
    readonly record struct Step(string Path, int Place);
}
