namespace Playhouse.Gameplay;

/// <summary>Which ways a <see cref="DragAndDrop"/> goes.</summary>
public enum DragType
{
    HorizontalDrag = 0,
    VerticalDrag = 1,
    ComprehensiveDrag = 2,
}
