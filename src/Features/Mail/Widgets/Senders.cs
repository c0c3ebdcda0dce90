namespace Features;

/// <summary>Who writes to the player.</summary>
static class Senders
{
    static readonly Dictionary<string, PersonLook> All = Cast.All.Append(Cast.Turner).Append(Cast.Sabrina).ToDictionary(look => look.Name);

    /// <summary>What nobody has signed comes from June's bookkeeper.</summary>
    public static PersonLook Of(string name) => All.GetValueOrDefault(name, Cast.Lily);

    /// <summary>The person on the letter's stamp: the sender, unless the letter names somebody else.</summary>
    public static PersonLook FaceOf(MailBoxLetter letter) => All.GetValueOrDefault(letter.Face, Of(letter.Sender));

    /// <summary>The key of the name that the player reads.</summary>
    public static string NameOf(PersonLook sender) => "sender_" + sender.Name;
}
