using System.Numerics;

namespace Engine.Tests;

/// <summary>A game without a window, with one canvas of 1320 x 2347 units and a hand that can tap it.</summary>
sealed class Stage : IDisposable
{
    public Stage()
    {
        Game.Screen.Resize(660, 1174);
        Game.Input.Source = Hand;
        Canvas = Node.Ui("canvas");
        Canvas.Add<Canvas>();
        Game.Scenes.Active.Add(Canvas);
    }

    public Runtime Game { get; } = new();
    public Hand Hand { get; } = new();
    public Node Canvas { get; }

    public T Add<T>(T component, float x, float y, float width, float height, Node? parent = null) where T : Component
    {
        var node = Box(x, y, width, height, parent);
        node.Add(component);
        return component;
    }

    /// <summary>A node around a point of the canvas, whose middle is 0.</summary>
    public Node Box(float x, float y, float width, float height, Node? parent = null)
    {
        var node = Node.Ui("box");
        (node.Rect.AnchoredPosition, node.Rect.Size) = (new(x, y), new(width, height));
        (parent ?? Canvas).Add(node);
        return node;
    }

    public void Tap(Node node)
    {
        Hand.Press(Hand.PlaceOf(node.Rect));
        Game.Step();
        Hand.Release();
        Game.Step();
    }

    /// <summary>Presses, moves by canvas units in steps, and lets go.</summary>
    public void Swipe(Node node, Vector2 way, int steps = 5)
    {
        var from = Hand.PlaceOf(node.Rect);
        Hand.Press(from);
        Game.Step();
        for (var i = 1; i <= steps; i++)
        {
            Hand.Move(from + way / 2 * i / steps);
            Game.Step();
        }
        Hand.Release();
        Game.Step();
    }

    public void Dispose() => Game.Dispose();
}
