/*
 * Follows each pressed finger and paints its way onto the mesh where it went down. Press adds the
 * finger and paints a first dot; after that both Drag and Update lead to Follow. Whichever comes
 * second finds the finger where it was last painted and does nothing, so no stretch is painted
 * twice.
 */
namespace Playhouse.Books;

// How fingers paint with a brush. Several paint at once.
public sealed partial class ColoringAction
{
    private readonly List<BrushFinger> _fingers = [];
    private readonly BrushPainter _painter = new();

    /// <summary>Paints where fingers are, also before they have gone far enough for a drag.</summary>
    public override void Update()
    {
        // Goes backwards, so that removing a finger doesn't shift those still to be visited.
        for (var i = _fingers.Count - 1; i >= 0; i--)
            if (_fingers[i].Pointer.IsDown)
                Follow(_fingers[i]);
            else
                _fingers.RemoveAt(i);
    }

    private void Press(PointerEvent pointer)
    {
        if (scene.IsPaused || pointer.Pressed?.Get<Node>()?.meshComponent is not { } shown)
            return;
        var finger = new BrushFinger(pointer, shown);
        _fingers.Add(finger);
        Paint(finger, before: null);
    }

    private void Drag(PointerEvent pointer)
    {
        if (_fingers.Find(finger => finger.Pointer == pointer) is { } finger)
            Follow(finger);
    }

    /// <summary>
    /// The points move on only after painting. With a press at 10 and moves to 14 and 20, the first
    /// stroke runs from 10 to 14, and the second from 14 to 20 with 10 as its start before. During
    /// a pause they stay, so a finger still down afterwards paints from where it left off.
    /// </summary>
    private void Follow(BrushFinger finger)
    {
        if (scene.IsPaused || finger.Pointer.Position == finger.Point || finger.Shown.Alive() == null)
            return;
        Paint(finger, finger.PointBefore);
        (finger.PointBefore, finger.Point) = (finger.Point, finger.Pointer.Position);
    }

    private void Paint(BrushFinger finger, Vector2? before)
    {
        if (SetBrushAction.Radius < 1 || finger.Pointer.PressCamera is not { } camera)
            return;
        // Settings of 10 and above count as 1 and negative ones as 0, the range a stroke expects.
        var hardness = Calc.Clamp01(SetBrushAction.Hardness / 10);
        _painter.Paint(finger.Shown, camera, BrushLayers.Of(scene), new BrushStroke(
            before, finger.Point, finger.Pointer.Position, SetBrushAction.Radius, hardness, SetColorAction.selectedColor));
    }

    /// <summary>A finger that paints.</summary>
    private sealed class BrushFinger(PointerEvent pointer, MeshComponent shown)
    {
        public PointerEvent Pointer => pointer;

        /// <summary>
        /// Stays the mesh that was pressed, even when the finger slides over another.
        /// </summary>
        public MeshComponent Shown => shown;

        /// <summary>Up to where it has painted.</summary>
        public Vector2 Point { get; set; } = pointer.Position;

        public Vector2 PointBefore { get; set; } = pointer.Position;
    }
}
