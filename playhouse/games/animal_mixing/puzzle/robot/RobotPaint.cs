namespace Playhouse.Games.AnimalMixing;

/// <summary>A touch paints the piece of the robot that lies under the finger.</summary>
internal sealed class RobotPaint : Component, IPointerDown
{
    internal ColorDealer _colors = null!;

    /// <summary>The pictures of the pieces, the foremost first.</summary>
    internal SceneObject[] _pieces = [];

    public void OnPointerDown(PointerEvent pointer)
    {
        var point = DragController.GetTouchWorldPosition(pointer);
        if (Array.Find(_pieces, piece => Lies(piece, point)) is not { } touched)
            return;
        _colors.Change(touched);
        PoolObject.instance?.SpawnObject(Props.Paste, point);
    }

    private static bool Lies(SceneObject piece, Vector2 at)
    {
        foreach (var picture in piece.GetAllBelow<SpriteRenderer>())
            if (picture.WorldBounds.Contains(at))
                return true;
        return false;
    }
}
