namespace Game;

partial class Kit
{
    /// <summary>Somebody from the chest up, large and alive, to stand on the lower edge of a window's head. A tall hat breaks out of it.</summary>
    public ModelView Bust(PersonLook look)
    {
        const float size = 900;
        var person = People.MakeCloseUp(look);
        person.Transform.LocalRotation = Rotations.Yaw(look.Feminine ? 174 : 186);
        person.Require<FaceEmotionController>().SetEmotionImmediate(look.Mood.Id);
        var view = new ModelView(person)
        {
            Lighting = Lighting.Portrait, Middle = new(0, 1.52f, 0), Width = 1.36f, Pitch = 2, FieldOfView = 20, TakesTaps = false,
        };
        return Make(look.Name, view, size, size);
    }
}
