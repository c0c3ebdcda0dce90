using Engine;

namespace Game;

/// <summary>Gives a car its colour.</summary>
public sealed class CarRecolorer(CarModel model, MeshRenderer body) : Component
{
    /// <summary>So many cars in a row all have different colours.</summary>
    const int Apart = 5;

    static readonly CarSubtype[] Subtypes =
    [
        CarSubtype.Red, CarSubtype.Blue, CarSubtype.Yellow, CarSubtype.Green, CarSubtype.Orange,
        CarSubtype.Blue, CarSubtype.Grey, CarSubtype.Pink, CarSubtype.White, CarSubtype.Black,
    ];

    int _paint = -1;

    public CarSubtype CurrentColor => _paint < 0 ? CarSubtype.None : Subtypes[_paint];

    /// <summary>Paints the car for a new visit, unlike those that came just before.</summary>
    public void OnPoolSpawn(PaintOrder order) => Paint(order.Next(Apart));

    /// <summary>Does nothing when there is no such colour.</summary>
    public void SetColor(CarSubtype color)
    {
        if (Array.IndexOf(Subtypes, color) is >= 0 and var paint)
            Paint(paint);
    }

    void Paint(int paint)
    {
        _paint = paint;
        body.Mesh = model.Mesh(CarPaint.All[paint], withWheels: false);
        body.Tint = CarPaint.All[paint].Body;
    }
}

/// <summary>Deals out the colours of the traffic.</summary>
public sealed class PaintOrder
{
    readonly List<int> _lately = [];

    /// <summary>A colour that none of the last few had.</summary>
    public int Next(int apart)
    {
        while (_lately.Count > apart)
            _lately.RemoveAt(0);
        var free = Enumerable.Range(0, CarPaint.All.Count).Except(_lately).ToArray();
        var paint = free[Runtime.Current.Random.Range(0, free.Length)];
        _lately.Add(paint);
        return paint;
    }
}
