using Features;

namespace Gallery;

/// <summary>Each car on the turntable, without the window around it.</summary>
sealed class TurntableExhibits : IExhibits
{
    public IEnumerable<Exhibit> List() =>
        from car in AutoparkCars.All
        select new Exhibit("turntable", $"turntable-{car.Model.Name.Replace(' ', '-').ToLowerInvariant()}", game =>
        {
            game.Scenes.Active.Add(new Node("camera") { new Camera { Backdrop = Backdrop.Color, BackdropColor = Color.Hex(0x160C38) } });
            var canvas = Node.Ui("canvas");
            canvas.Add<Canvas>();
            var viewport = new Kit().CarViewport(covered: 750).Fill();
            canvas.Add(viewport.Node);
            game.Scenes.Active.Add(canvas);
            viewport.Show(car.Model, car.Rarity.Look, inSilver: false);
        });
}
