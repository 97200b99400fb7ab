namespace Playhouse.Core;

/// <summary>Makes room in a layout for a rectangle.</summary>
public sealed class ParentSizeFit : MinSizeFitter
{
    internal LayoutRect child = null!;

    private protected override Vector2 Room => child.Size;
}
