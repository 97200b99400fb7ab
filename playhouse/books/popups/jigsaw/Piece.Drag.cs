using Playhouse.Gameplay;

namespace Playhouse.Books;

// How a piece follows a finger, and where it comes to rest.
public sealed partial class Piece : IBeforeDrag, IBeginDrag, IDrag, IEndDrag
{
    private const string BackTag = "move-back";

    /// <summary>The distance from its place within which a piece snaps in.</summary>
    private const float SnapsWithin = 92;

    /// <summary>Lower than this on the board, it goes back into the row.</summary>
    private const float PanelBelow = -390;

    /// <summary>Pixels of the row that a finger goes before it lifts a piece, or before it only pulls the row.</summary>
    private const float LiftsAfter = 10;

    private const float ScrollsAfter = 50;

    /// <summary>Pixels up. Nobody who pulls the row goes so far in a single frame.</summary>
    private const float RowReach = 60;

    private const float MoveSeconds = 0.25f;
    private const float SizeSeconds = 0.2f;

    /// <summary>Loose pieces stay this near to the middle of the board.</summary>
    private static readonly Vector2 _room = new(630, 380);

    /// <summary>The finger that has it; others pass by.</summary>
    private PointerEvent? _finger;

    public void OnBeforeDrag(PointerEvent pointer)
    {
        if (OnPanel)
            DoForParents<IBeforeDrag>(above => above.OnBeforeDrag(pointer));
    }

    public void OnBeginDrag(PointerEvent pointer)
    {
        if (placed || dragging || TweenUI.IsRunning(Rect, BackTag))
            return;
        _finger = pointer;
        initialPosition = Rect.AnchoredPosition;
        dragPick = dragging = true;
        if (OnPanel)
            DoForParents<IBeginDrag>(above => above.OnBeginDrag(pointer));
        else
            Rect.MoveToFront();
        jigsaw.panelHorizontalLayout.animate = true;
        Play(ref pickAudioSource, jigsaw.pickAudio);
    }

    public void OnDrag(PointerEvent pointer)
    {
        if (!dragging || placed || pointer != _finger)
            return;
        var way = WayOf(pointer);
        if (OnPanel)
            PullFromPanel(pointer, way);
        else if (jigsaw.placeAround && !picked)
            PickFromBorder();
        else
            Rect.AnchoredPosition = initialPosition + way;
    }

    public void OnEndDrag(PointerEvent pointer)
    {
        if (!dragging || placed || pointer != _finger)
            return;
        dragging = picked = false;
        _finger = null;
        if (OnPanel)
        {
            DoForParents<IEndDrag>(above => above.OnEndDrag(pointer));
            return;
        }
        if (!jigsaw.placeAround)
            jigsaw.panelScrollRect.CloseGap();
        Vector2 at = Rect.LocalPosition;
        if (MathF.Abs(at.X - x) < SnapsWithin && MathF.Abs(at.Y - y) < SnapsWithin)
            Settle();
        else
            Miss(at);
    }

    /// <summary>How far the finger has moved since it came down, in the pixels of the piece's parent.</summary>
    private Vector2 WayOf(PointerEvent pointer)
    {
        var parent = Rect.Parent!;
        var depth = parent.Position.Z;
        var press = pointer.PressCamera?.ToWorld(pointer.PressPosition, depth) ?? pointer.PressPosition;
        return parent.ToLocal(pointer.PointAt(depth)) - parent.ToLocal(press);
    }

    private void PullFromPanel(PointerEvent pointer, Vector2 way)
    {
        // A slow computer sees a quick finger only when it has gone far both ways.
        var isAboveRow = way.Y > RowReach;
        if (MathF.Abs(way.X) > ScrollsAfter && MathF.Abs(way.X) > MathF.Abs(way.Y) && !isAboveRow)
            dragPick = false;
        else if (way.Y > LiftsAfter && dragPick)
            Lift(pointer);
        if (OnPanel)
            DoForParents<IDrag>(above => above.OnDrag(pointer));
    }

    private void Lift(PointerEvent pointer)
    {
        OnPanel = false;
        DoForParents<IEndDrag>(above => above.OnEndDrag(pointer));
        TweenUI.Stop(Rect);
        sizeOnPanel = Rect.Size;
        Move(jigsaw.board);
        initialPosition = Rect.AnchoredPosition;
        SizeTo((width, height));
    }

    private void PickFromBorder()
    {
        picked = true;
        initialPosition = Rect.AnchoredPosition;
        sizeOnPanel = Rect.Size;
        SizeTo((width, height));
    }

    private void Settle()
    {
        placed = true;
        TakesPointers = false;
        Fill();
        Play(ref matchAudioSource, jigsaw.matchAudio);
        TweenUI.Move(Rect, MoveSeconds).Anchored.To((x, y, 0)).OnComplete(Rest).Start();
    }

    private void Miss(Vector2 at)
    {
        Play(ref rotationAudioSource, jigsaw.rotationAudio);
        if (!jigsaw.placeAround && at.Y < PanelBelow)
        {
            ReturnToPanel();
            return;
        }
        if (jigsaw.placeAround)
            SizeTo(sizeOnPanel);
        var to = jigsaw.placeAround ? initialPosition : Vector2.Max(-_room, Vector2.Min(at, _room));
        TweenUI.Move(Rect, MoveSeconds).Anchored.To(to).OnComplete(Rest).Tags(BackTag).Start();
    }

    /// <summary>Only what is in its place lies down below all others, so that no loose piece gets lost.</summary>
    private void Rest()
    {
        if (placed)
            Rect.MoveToBack();
        jigsaw.CheckCompletion();
    }

    /// <summary>Puts the piece back into the row, beside the nearest one.</summary>
    private void ReturnToPanel()
    {
        TweenUI.Stop(this);
        Move(jigsaw.panelContent);
        var scale = Rect.Size.X / sizeOnPanel.X;
        Rect.Size = sizeOnPanel;
        Rect.Scale = new Vector3(scale, scale, 1);
        var here = Rect.LocalPosition.X;
        var neighbor = jigsaw.pieces.Where(static piece => piece.OnPanel).MinBy(piece => MathF.Abs(piece.Rect.LocalPosition.X - here));
        Rect.Index = neighbor == null ? 0 : neighbor.Rect.Index + (neighbor.Rect.LocalPosition.X < here ? 1 : 0);
        OnPanel = true;
        TweenUI.Scale(Rect, SizeSeconds).To(Vector3.One).Start();
    }

    /// <summary>Changes the parent without a visible change. From then on the piece is placed by its middle.</summary>
    private void Move(LayoutRect parent)
    {
        SceneObject.SetParent(parent.SceneObject, Keep.World);
        var at = Rect.LocalPosition;
        Rect.LowerAnchor = Rect.UpperAnchor = (0.5f, 0.5f);
        Rect.Size = Vector2.Scale(Rect.Size, Rect.Scale);
        Rect.Scale = Vector3.One;
        Rect.LocalPosition = at;
    }

    private void SizeTo(Vector2 size)
    {
        var from = Rect.Size;
        TweenUI.Stop(this);
        TweenUI.Value(SizeSeconds).OnUpdate(share => Rect.Size = Calc.Lerp(from, size, Calc.Clamp01(share))).Start(this);
    }

    private void Play(ref SoundSource? source, SoundClip? clip)
    {
        if (clip == null)
            return;
        jigsaw.player.audioManager.Cut(source);
        source = jigsaw.player.audioManager.PlaySoundShot(clip, 1, null);
    }
}
