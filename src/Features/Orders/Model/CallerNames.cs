namespace Features;

/// <summary>Names for the people who come for fuel: it is never the same trucker twice.</summary>
static class CallerNames
{
    static readonly string[] Men = ["Clyde", "Dwayne", "Dwayne2", "Floyd", "Hank", "Merle", "Otto", "Virgil", "Walt"];
    static readonly string[] Women = ["Bernice", "Darlene", "Pearl", "Thelma", "Wanda"];

    /// <param name="taken">The names of those who are here, or have just left. The new name is added.</param>
    public static string Draw(OrderRequester requester, HashSet<string> taken)
    {
        var names = Caller.Of(requester).Look.Feminine ? Women : Men;
        var name = names.Except(taken).ToArray().RandomElement() ?? names.RandomElement()!;
        taken.Add(name);
        return name;
    }
}
