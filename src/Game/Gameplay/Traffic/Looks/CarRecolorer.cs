namespace Game;

/// <summary>Gives a car its colour.</summary>
public sealed class CarRecolorer(CarKind kind, MeshRenderer body, TankTurret? turret) : Component
{
    /// <summary>The number of cars in a row that all have different colours.</summary>
    const int Apart = 5;

    static readonly CarSubtype[] Subtypes =
    [
        CarSubtype.Red, CarSubtype.Blue, CarSubtype.Yellow, CarSubtype.Green, CarSubtype.Orange,
        CarSubtype.Blue, CarSubtype.Grey, CarSubtype.Pink, CarSubtype.White, CarSubtype.Black,
    ];

    int _paint = -1;

    public CarSubtype CurrentColor => _paint < 0 ? CarSubtype.None : Subtypes[_paint];

    /// <summary>Paints the car for a new visit, unlike those that came just before.</summary>
    public void OnPoolSpawn(PaintOrder order) => Paint(order.Next(Apart, paint => kind.Colors.Count == 0 || kind.Colors.Contains(Subtypes[paint])));

    /// <summary>Does nothing when there is no such colour.</summary>
    public void SetColor(CarSubtype color)
    {
        if (Array.IndexOf(Subtypes, color) is >= 0 and var paint)
            Paint(paint);
    }

    void Paint(int paint)
    {
        _paint = paint;
        body.Mesh = kind.Model.Mesh(CarPaint.All[paint], withWheels: false);
        body.Tint = CarPaint.All[paint].Body;
        turret?.Tint = body.Tint;
    }
}

/// <summary>Deals out the colours of the traffic.</summary>
public sealed class PaintOrder
{
    readonly List<int> _lately = [];

    /// <summary>A colour that suits a car, and that none of the last few had if there is such a one.</summary>
    public int Next(int apart, Func<int, bool> suits)
    {
        while (_lately.Count > apart)
            _lately.RemoveAt(0);
        var suiting = Enumerable.Range(0, CarPaint.All.Count).Where(suits).ToList();
        var free = suiting.Except(_lately).ToList();
        var paint = (free.Count > 0 ? free : suiting).RandomElement();
        _lately.Add(paint);
        return paint;
    }
}
