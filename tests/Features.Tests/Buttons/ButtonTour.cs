using System.Numerics;
using Engine;

namespace Features.Tests;

/// <summary>Goes wherever buttons lead, presses each one there, and notes which of them leave a player without an answer.</summary>
/// <param name="enter">Brings him back to the level, if he has left it.</param>
sealed class ButtonTour(Newcomer player, Action enter)
{
    /// <summary>Of many that are alike, as in a list, the first say enough.</summary>
    const int Alike = 3;

    readonly Type _road = player.Ui.OpenedWindows[^1].GetType();
    readonly HashSet<Type> _seen = [];
    readonly Queue<Step[]> _ways = new([[], [Step.Business]]);

    public List<string> Complaints { get; } = [];
    public HashSet<string> Pages => [.. _seen.Select(page => page.Name)];

    Window Top => player.Ui.OpenedWindows[^1];
    IEnumerable<SpammedTip> Tips => player.Ui.Overlay.All<SpammedTip>(includeInactive: false);
    Button? WayOut => Top.Node.All<WindowFrame>(includeInactive: false).FirstOrDefault()?.CloseButton is { CanClick: true } close ? close : null;

    static bool IsPaying => Runtime.Current.Scenes.All<StoreSheet>().Any();

    public void Go()
    {
        while (_ways.TryDequeue(out var way))
            if (Walk(way) is { } page && (way is [] or [{ Path: "" }] || WayOut is not null))
                PressAll(page, way);
    }

    void PressAll(Type page, Step[] way)
    {
        _seen.Add(page);
        var pressed = new HashSet<Step>();
        var restless = Watch(() => player.Game.Play(1.1));
        while (Buttons().FirstOrDefault(button => !pressed.Contains(button.Step)) is { Button: { } button, Step: var step })
        {
            pressed.Add(step);
            player.Game.Play(.6);
            if (!Reach(button))
                continue;
            var name = $"{page.Name}{step.Path} {string.Join(" ", button.Node.All<Label>(includeInactive: false).Select(label => label.Text))}";
            var (busy, waiting) = (Watch(() => player.Game.Play(.4)), player.Get<QueuedEventsController>().HasPendingEvents);
            var changes = Watch(() => Press(button));
            if (Top.GetType() == page && !IsPaying)
            {
                if (player.Get<QueuedEventsController>().HasPendingEvents && !waiting)
                    Complaints.Add($"{name} lets something wait");
                else if (!changes.Except(restless).Except(busy).Any() && !Stirs(step))
                    Complaints.Add($"{name} is dead");
                continue;
            }
            if (_seen.Add(Top.GetType()))
                _ways.Enqueue([.. way, step]);
            if (Walk(way) != page)
                return;
        }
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
            player.Game.Play(1);
            player.Game.EnterLevel();
        }
        if (Top.GetType() != _road)
            enter();
        foreach (var step in way)
            if (step == Step.Business)
                player.Tap(player.Business(0).Business.Site.Center);
            else if (Find(step) is { } button && Reach(button))
                Press(button);
            else
                return null;
        return Top.GetType();
    }

    /// <summary>Brings it to where a finger can press it.</summary>
    /// <param name="fromEnd">Of the lists that it doesn't stand in. What leads to a place in them does nothing there.</param>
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

    /// <summary>Some answers are only a shake of the head, or take their time.</summary>
    bool Stirs(Step step)
    {
        var (moving, moved) = (new HashSet<Node>(), new HashSet<Node>());
        Follow(moving, () => player.Game.Play(2));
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

    /// <summary>All that the topmost window has, but for the way out and for what is open already.</summary>
    IEnumerable<(Button Button, Step Step)> Buttons() =>
        from place in Top is GameScreen ? [Top.Node, player.Ui.Canvas.Node.All<BottomGameScreenPanel>().Single().Node] : new[] { Top.Node }
        from button in place.All<Button>(includeInactive: false)
        where button is { IsBackdrop: false, CanClick: true } and not BottomTab { Back.Node.ActiveSelf: true } && button != WayOut
            && !(button.Node.GetInParents<Tabs>() is { Open: >= 0 } tabs && tabs.Node.All<Button>().ElementAt(tabs.Open) == button)
        group button by PathOf(button.Node) into alike
        from one in alike.Take(Alike).Index()
        select (one.Item, new Step(alike.Key, one.Index));

    string PathOf(Node node) => node == Top.Node || node.Parent is null ? "" : $"{PathOf(node.Parent)}/{node.Name}";

    /// <returns>What changes meanwhile.</returns>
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
    readonly record struct Step(string Path, int Place)
    {
        /// <summary>The first, by the road.</summary>
        public static Step Business => new("", 0);
    }
}
