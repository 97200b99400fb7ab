namespace Stage;

/// <summary>An invisible rectangle that takes pointers.</summary>
public sealed class PointerArea : UiElement
{
    protected internal override void Paint(Painter painter) { }
}
