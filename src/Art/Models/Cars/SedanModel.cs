using static Engine.Finish;

namespace Art;

/// <summary>The long, low family car with a sunroof.</summary>
sealed class SedanModel() : StockCarModel("sedan")
{
    protected override CarShape Shape => CarShape.Sedan;

    protected override void Dress(CarParts car)
    {
        car.Cabin(car.Body, (.1f, .48f), (.53f, .9f));
        car.Doors(-1.05f, -.25f, .7f);
        car.Mesh.Flat(Side.Lying(new(0, Shape.Roof + .01f, .12f), .74f, .5f), Glass(0x2B5C8C));
    }
}
