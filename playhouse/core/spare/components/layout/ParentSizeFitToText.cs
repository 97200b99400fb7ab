namespace Playhouse.Core;

/// <summary>Makes room in a layout for a text, however long it is.</summary>
public sealed class ParentSizeFitToText : MinSizeFitter
{
    internal Label text = null!;

    private protected override Vector2 Room => (text.PreferredWidth, text.PreferredHeight);
}
