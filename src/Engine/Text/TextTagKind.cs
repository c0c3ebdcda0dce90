namespace Engine;

enum TextTagKind
{
    Bold,
    Color,
    Size,
    Raise,
    Spacing,
    Space,
    LineHeight,
    Uppercase,
}
