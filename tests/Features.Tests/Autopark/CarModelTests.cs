namespace Features.Tests;

/// <summary>The twelve cars, as the traffic has to put up with them.</summary>
public class CarModelTests
{
    [Fact]
    public void Each_car_fits_a_parking_space_and_costs_no_more_on_the_road_than_others()
    {
        var space = Parking.SideBySide.Bays[0];
        var dearest = CarsConfig.Highway.Pairs.Max(pair => Triangles(pair.Kind.Model));

        Assert.All(AutoparkCars.All, car =>
        {
            var size = car.Model.Mesh(CarPaint.All[0]).Bounds.Size;
            Assert.InRange(size.X, 1, space.Width);
            Assert.InRange(size.Z, 1, space.Length);
            Assert.InRange(Triangles(car.Model), 1, dearest);
        });

        static int Triangles(CarModel car) =>
            (car.Mesh(CarPaint.All[0], withWheels: false).Indices.Length + car.Wheels.Axles.Sum(axle => 2 * axle.Wheel.Mesh.Indices.Length)) / 3;
    }
}
