namespace Playhouse.Games.ColoringBook;

/// <summary>Something in a strip to paint with. A tap brings it to the middle and chooses it.</summary>
internal abstract class PaletteItem : InterfaceControl, IPointerClick
{
    internal Snaping parentForSelect = null!;
    internal LineConfig LineConfig = null!;

    /// <summary>Shown while the item is chosen.</summary>
    internal SceneObject selected = null!;
    internal SoundClip? tapSound;

    private const float MoveDuration = 0.3f;

    /// <summary>How far the chosen item stands out to the left, in pixels.</summary>
    private const float ChosenOffset = 8;

    private float? _startPosition;

    /// <summary>Its place in its list.</summary>
    public int Id { get; internal set; }

    public void OnPointerClick(PointerEvent pointer)
    {
        if (!IsOpen)
            return;
        parentForSelect.MoveToObjectByTransform(SceneObject.Rect, MoveDuration);
        Choose();
        SoundController.instance?.PlaySound(tapSound, 1);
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

    /// <summary>Makes it the chosen one of its list.</summary>
    protected abstract void Choose();

    /// <summary>The next strokes are made with it.</summary>
    protected abstract void SetLine();
}
