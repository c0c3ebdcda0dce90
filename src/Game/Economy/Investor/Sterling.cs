namespace Game;

/// <summary>What Mr. Sterling looks like, the investor who pays money.</summary>
static class Sterling
{
    public static readonly PersonLook Look = new("Sterling")
    {
        Skin = SkinTone.Peach, Head = new(1.07f, .05f), Eyes = Engine.Color.Hex(0x3F8A5A), Mood = Mood.Grin, Marks = FaceMarks.BushyBrows,
        Hair = Hair.Rim, HairColor = 0xEDE8E2, Hat = Hat.Cowboy, HatColor = 0xFFF8EA, HatBand = 0x1E8F4C, Extras = [Extra.WalrusMoustache],
        Outfit = Outfit.Suit, Top = 0x27A35A, Accent = 0xFFC62E, Pants = 0x1F8A4C, Shoes = 0x5A3A28,
    };
}
