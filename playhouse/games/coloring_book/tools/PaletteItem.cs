namespace Playhouse.Games.ColoringBook;

/// <summary>
/// Something in a strip to paint with. A tap brings it to the middle and chooses it, and so does a pull towards the paper. Other drags
/// scroll the strip.
/// </summary>
internal abstract class PaletteItem : UiControl, IPointerClick, IBeforeDrag, IDrag
{
    internal Snaping parentForSelect = null!;
    internal LineConfig LineConfig = null!;

    /// <summary>Shown while the item is chosen.</summary>
    internal SceneObject selected = null!;
    internal SoundClip? tapSound;

    private const float MoveDuration = 0.3f;

    /// <summary>How far the chosen item stands out to the left, in pixels.</summary>
    private const float ChosenOffset = 8;

    /// <summary>A drag scrolls when its way to the side is less than this share of its way up or down.</summary>
    private const float ScrollSlant = 0.6f;

    private float? _startPosition;

    /// <summary>Index of the item in its list.</summary>
    public int Id { get; internal set; }

    public override void OnPointerUp(PointerEvent pointer)
    {
        base.OnPointerUp(pointer);
        // No click follows when the strip has rolled on under the finger.
        if (pointer.Hit != SceneObject && pointer is { IsShort: true, IsCancelled: false })
            OnPointerClick(pointer);
    }

    public void OnPointerClick(PointerEvent pointer)
    {
        if (IsInteractable && !parentForSelect.IsLeaving)
            parentForSelect.Taps.Resolve(this, pointer.PressPosition).Take();
    }

    public void OnBeforeDrag(PointerEvent pointer) => parentForSelect.View.OnBeforeDrag(pointer);

    public void OnDrag(PointerEvent pointer)
    {
        var way = pointer.Position - pointer.PressPosition;
        if (MathF.Abs(way.X) < MathF.Abs(way.Y) * ScrollSlant)
        {
            pointer.DragTarget = parentForSelect.SceneObject;
            parentForSelect.View.OnBeginDrag(pointer);
        }
        else if (way.X < -Pointers.TapSlip)
        {
            pointer.DragTarget = null;
            if (IsInteractable && !parentForSelect.IsLeaving)
                PullOut(pointer);
        }
    }

    public void OnToggleChange(bool on)
    {
        var rect = SceneObject.Rect;
        selected.Active = on;
        _startPosition ??= rect.AnchoredPosition.X;
        rect.AnchoredPosition = rect.AnchoredPosition with { X = _startPosition.Value - (on ? ChosenOffset : 0) };
        if (on)
            SetLine();
    }

    /// <summary>Called when a finger has drawn the item out of the strip.</summary>
    protected virtual void PullOut(PointerEvent pointer) => Take();

    private void Take()
    {
        parentForSelect.MoveToObjectByTransform(SceneObject.Rect, MoveDuration);
        Choose();
        SoundController.instance?.PlaySound(tapSound, 1);
    }

    /// <summary>Makes it the chosen one of its list.</summary>
    protected abstract void Choose();

    /// <summary>Sets the line to the item, so that the next strokes are made with it.</summary>
    protected abstract void SetLine();
}
