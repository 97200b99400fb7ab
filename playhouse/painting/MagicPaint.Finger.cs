namespace Playhouse.Painting;

// How the moves of a finger become stamps.
public partial class MagicPaint
{
    private readonly List<PointerHit> _hits = [];

    /// <summary>The pixel that the stroke goes on from; null when the finger has left the picture or was not followed.</summary>
    private Vector2? _last;

    /// <summary>A finger is at work on the picture.</summary>
    public bool IsTouched => _last != null;

    /// <summary>Whether nothing of the picture is seen at a place of the world.</summary>
    internal bool IsClearAt(Vector3 place)
    {
        if (_PaintTexture is not { } picture)
            return true;
        var at = PixelAt(place);
        var (x, y) = ((int)MathF.Floor(at.X), (int)MathF.Floor(at.Y));
        return x < 0 || y < 0 || x >= picture.Width || y >= picture.Height || picture[x, y].A == 0;
    }

    /// <summary>The mouse paints in every frame in which it is held, a finger only while it moves. Further fingers don't paint.</summary>
    private void FollowFinger()
    {
        if (Touches.Find(0) is not { } touch || touch.HasEnded)
        {
            EndStroke();
            return;
        }
        var isPress = touch.Phase == TouchPhase.Began;
        var isDrag = touch.IsMouse || touch.Phase == TouchPhase.Moved;
        if (!isPress && !isDrag)
            return;
        if (FindPlace(touch.Position) is not { } place)
        {
            _last = null;
            return;
        }

        var at = PixelAt(place);
        var from = _last ?? at;
        _last = at;
        if (isDrag)
            Drag(at, place);
        if (isPress)
            Press(at);
        if (Vector2.Distance(from, at) > _BrushSize)
            DrawLine(from, at);
    }

    private void EndStroke()
    {
        Feedback.Stop();
        _last = null;
    }

    private void Drag(Vector2 at, Vector3 place)
    {
        if (_DrawMode == DrawMode.Paster)
            return;
        if (_CanParticle)
            Feedback.ShowEffect(place);
        if (_CanAudio)
            Feedback.PlaySound();
        Stamp((int)at.X, (int)at.Y);
    }

    private void Press(Vector2 at)
    {
        if (_DrawMode == DrawMode.Spray || (_DrawMode == DrawMode.Paster && _pastesByTouch))
            StampBrush((int)at.X, (int)at.Y);
        else if (_DrawMode != DrawMode.Paster)
            Stamp((int)at.X, (int)at.Y);
    }

    /// <summary>Where in the world a finger touches the picture; null when something else lies over it there.</summary>
    private Vector3? FindPlace(Vector2 screen)
    {
        Pointers.FindAll(screen, _hits);
        foreach (var hit in _hits)
        {
            if (hit.Object == SceneObject)
                return hit.WorldPoint;
            if (hit.Blocks && !BelongsToCarrier(hit))
                return null;
        }
        return null;
    }

    /// <summary>
    /// A vehicle that is painted may feel touches by colliders of its own, of which some lie over the picture. Parts that answer by
    /// themselves are another matter.
    /// </summary>
    private bool BelongsToCarrier(in PointerHit hit)
    {
        if (hit.Collider == null)
            return false;
        var answers = Pointers.FindHandler<IPointerHandler>(hit.Object);
        for (var at = SceneObject.Parent; at != null; at = at.Parent)
            if (at == answers)
                return true;
        return false;
    }

    private Vector2 PixelAt(Vector3 place) =>
        (Vector2)Transform.ToLocal(place) * Screen.PixelsPerUnit + new Vector2(_PaintTexture!.Width, _PaintTexture.Height) / 2;
}
