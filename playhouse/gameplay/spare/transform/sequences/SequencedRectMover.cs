namespace Playhouse.Gameplay;

/// <summary>A <see cref="SequencedMover"/> for a rectangle of the interface, whose places lie between its anchors.</summary>
public sealed class SequencedRectMover : SequencedMover
{
    private LayoutRect Rect => Thing.SceneObject.Rect;

    protected override Vector3 Place
    {
        get => Rect.AnchoredPosition;
        set => Rect.AnchoredPosition = value;
    }

    protected override IMover MakeMover() => new RectMover(_sequenceData, Rect, _moved);
}
