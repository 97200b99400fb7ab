namespace Playhouse.Books;

/// <summary>Shows a part of what is higher than its window. Fingers, the mouse wheel and the thumb of a scroll bar move it.</summary>
public abstract class ScrolledComponent : MeshComponent, IBeforeDrag, IBeginDrag, IDrag, IEndDrag, IPointerWheel
{
    /// <summary>Units for a notch of the mouse wheel.</summary>
    private const float WheelStep = 3;

    private readonly ScrollMotion _motion = new();
    private float _pressY;

    /// <summary>The finger that pulls it; others are ignored.</summary>
    private PointerEvent? _finger;

    /// <summary>0 shows the top and 1 the bottom; beyond while a finger pulls it there.</summary>
    public float Progress => _motion.progress;

    /// <summary>By how much its content is higher than the window, in units; 0 when all of it shows.</summary>
    internal float Overflow { get; private protected set; }

    internal virtual bool CanScroll => Overflow > 0;

    public override void Reset()
    {
        base.Reset();
        Halt();
        _motion.progress = 0;
    }

    protected override void OnLateFrame()
    {
        if (CanScroll && _motion.Next() is var next && next != Progress)
            SetProgress(next);
    }

    public void SetProgress(float value)
    {
        _motion.progress = value;
        ShowProgress(value);
    }

    /// <summary>Keeps drags on things inside of it, such as a button, from scrolling.</summary>
    public void OnBeforeDrag(PointerEvent pointer)
    {
        if (pointer.Hit != SceneObject)
            pointer.DragTarget = null;
    }

    public void OnBeginDrag(PointerEvent pointer)
    {
        if (!CanScroll || _finger is { IsDown: true })
            return;
        _finger = pointer;
        _pressY = HeightOf(pointer);
        _motion.Hold();
    }

    public void OnDrag(PointerEvent pointer)
    {
        if (pointer == _finger && CanScroll)
            SetProgress(_motion.PulledBy((HeightOf(pointer) - _pressY) / Overflow));
    }

    public void OnEndDrag(PointerEvent pointer)
    {
        if (pointer == _finger)
            LetGo();
    }

    public void OnPointerWheel(PointerEvent pointer)
    {
        if (CanScroll)
            _motion.Turn(pointer.WheelForward * WheelStep / Overflow);
    }

    /// <summary>Ends the present drag and all movement.</summary>
    internal void Halt()
    {
        _finger = null;
        _motion.Halt();
    }

    private protected abstract void ShowProgress(float progress);

    private void LetGo() => (_finger, _motion.scrolling) = (null, false);

    private float HeightOf(PointerEvent pointer) => Transform.ToLocal(pointer.PointAt(Transform.Position.Z)).Y;
}
