using Engine;

namespace Game;

static class Placing
{
    public static Node At(this Node node, float x, float y, float z = 0)
    {
        node.Transform.LocalPosition = new(x, y, z);
        return node;
    }
}
