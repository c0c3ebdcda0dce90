using System.Text;
using System.Text.Json;

namespace Engine;

sealed class FlagForm : Form
{
    public override void Write(StringBuilder text, object? value) => text.Append(value is true ? "true" : "false");

    public override object Read(JsonElement json, object? old) => json.GetBoolean();

    public override object Blank() => false;
}
