namespace Playhouse.Books;

// How fingers paint with a brush. Several paint at once.
public sealed partial class ColoringAction
{
    private readonly List<(PointerEvent Pointer, MeshComponent Shown, Vector2 Point)> _strokes = [];
    private readonly BrushPainter _painter = new();

    /// <summary>Also before a finger has gone far enough for a drag.</summary>
    public override void Update()
    {
        for (var i = _strokes.Count - 1; i >= 0; i--)
            if (_strokes[i].Pointer.IsDown)
                Paint(i);
            else
                _strokes.RemoveAt(i);
    }

    private void Press(PointerEvent pointer)
    {
        if (scene.IsPaused || pointer.Pressed?.Get<Node>()?.meshComponent is not { } shown)
            return;
        _strokes.Add((pointer, shown, pointer.Position));
        Paint(shown, pointer, pointer.Position);
    }

    private void Follow(PointerEvent pointer)
    {
        var stroke = _strokes.FindIndex(stroke => stroke.Pointer == pointer);
        if (stroke >= 0)
            Paint(stroke);
    }

    private void Paint(int index)
    {
        var (pointer, shown, point) = _strokes[index];
        if (scene.IsPaused || pointer.Position == point || shown.Alive() == null)
            return;
        _strokes[index] = (pointer, shown, pointer.Position);
        Paint(shown, pointer, point);
    }

    private void Paint(MeshComponent shown, PointerEvent pointer, Vector2 from)
    {
        if (SetBrushAction.Radius < 1 || pointer.PressCamera is not { } camera)
            return;
        var hardness = Calc.Clamp01(SetBrushAction.Hardness / 10);
        _painter.Paint(shown, camera, BrushLayers.Of(scene),
            new BrushStroke(from, pointer.Position, SetBrushAction.Radius, hardness, SetColorAction.selectedColor));
    }
}
