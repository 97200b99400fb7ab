namespace Playhouse.Games.AnimalMixing;

/// <summary>
/// Where a thing belongs; that may be on a figure that moves. It shows the thing's shadow while that is on offer. Afterwards it
/// carries the thing along, and answers touches for it.
/// </summary>
internal sealed class ItemSlot : Component, IPointerDown
{
    internal DragObjectSize _thing = null!;

    /// <summary>The thing's shadow, which is seen while its "Wanted" is set.</summary>
    internal Animator _shadow = null!;
    internal Collider _touchArea = null!;
    internal readonly SceneEvent _touched = new();

    private Constraint _tie = null!;

    protected override void OnWake()
    {
        _tie = _thing.SceneObject.Add(new Constraint(Transform) { Weight = 0 });
        _thing.Offered.Add(() => _shadow.Set("Wanted", true));
        _thing.Pasted.Add(Take);
        _thing.Withdrawn.Add(Release);
    }

    public void OnPointerDown(PointerEvent pointer)
    {
        _thing.SceneObject.GetBelow<Animator>()!.Play("Tickled");
        _thing.Get<SoundSource>()!.Play();
        _touched.Raise();
    }

    // The thing flies to where this place is at rest. The tie tightens on the way, so that it meets a bear who jumps for joy.
    private void Take()
    {
        _tie.WeightTo(1, DragToZone.TimeTween);
        _shadow.Set("Wanted", false);
        _touchArea.Enabled = true;
    }

    private void Release()
    {
        Tweens.Kill(_tie);
        _tie.Weight = 0;
        _shadow.Reset();
        _touchArea.Enabled = false;
    }
}
