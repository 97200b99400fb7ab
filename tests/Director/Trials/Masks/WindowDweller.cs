using Stage;

namespace Director.Trials;

/// <summary>Ducks when it is tapped. Taken out of its window it is seen whole, until it has jumped back in.</summary>
internal sealed class WindowDweller : Component, IPointerClick, IBeginDrag, IDrag, IEndDrag
{
    private Vector3 _home;
    private SceneObject _room = null!;
    private Sequence? _ducking;

    protected internal override void OnWake() => (_home, _room) = (Transform.LocalPosition, SceneObject.Parent!);

    public void OnPointerClick(PointerEvent pointer)
    {
        if (SceneObject.Parent != _room)
            return;
        _ducking?.Kill();
        _ducking = new Sequence()
            .Append(Transform.MoveLocalTo(_home + (0, -3.5f, 0), 0.25f).Ease(Ease.InQuad))
            .Interval(0.6f)
            .Append(Transform.MoveLocalTo(_home, 0.5f).Ease(Ease.OutBack));
    }

    public void OnBeginDrag(PointerEvent pointer)
    {
        _ducking?.Kill();
        Tweens.Kill(Transform);
        SceneObject.SetParent(null);
        SceneObject.SetMaskingBelow(Masking.None);
        Get<Animator>()?.Set("surprise");
    }

    public void OnDrag(PointerEvent pointer) => Transform.Position = pointer.PointAt(_home.Z) + (0, -1, 0);

    public void OnEndDrag(PointerEvent pointer) =>
        Transform.JumpTo(_room.Transform.ToWorld(_home), height: 1.5f, count: 1, seconds: 0.5f).OnDone(GoIn);

    private void GoIn()
    {
        SceneObject.SetParent(_room);
        SceneObject.SetMaskingBelow(Masking.Inside);
    }
}
