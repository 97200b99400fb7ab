namespace Playhouse.Games.Planes;

/// <summary>A tiny thing that whirls aside when the plane or a finger comes, and drifts back to its place.</summary>
public sealed class PuffCloud : Component, ITriggerEnter, IPointerDown
{
    internal SoundClip _sound = null!;

    /// <summary>How far it is blown.</summary>
    private const float Way = 1.8f;

    private Sequence? _whirl;

    protected override void OnDestroy() => _whirl?.Kill();

    public void OnTriggerEnter(Collider other)
    {
        if (other.IsPlane())
            WhirlFrom(other.Transform.Position);
    }

    public void OnPointerDown(PointerEvent pointer) => WhirlFrom(pointer.WorldPoint);

    private void WhirlFrom(Vector3 place)
    {
        if (_whirl is { IsRunning: true })
            return;
        _sound.PlayOnce(volume: 0.5f, pitch: Chance.Range(0.9f, 1.4f));
        var home = Transform.Position;
        var side = home.Y < place.Y ? -1 : 1;
        _whirl = new Sequence()
            .Append(Transform.MoveTo(home + new Vector3(Chance.Range(0.5f, 1.5f), side * Way), 0.5f).Ease(Ease.OutCubic))
            .Join(Transform.TurnBy(360, 0.6f).Ease(Ease.OutCubic))
            .Join(Transform.PunchScale((0.5f, 0.5f), 0.6f, swings: 3))
            .Interval(1)
            .Append(Transform.MoveTo(home, 2).Ease(Ease.InOutSine));
    }
}
