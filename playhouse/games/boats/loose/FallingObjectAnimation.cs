namespace Playhouse.Games.Boats;

/// <summary>Something that hops out of the distance, turns over and falls into the sea, where it is a loose thing like any other.</summary>
public sealed class FallingObjectAnimation : Component
{
    /// <summary>Seconds of the fall; the hop before it takes half as long.</summary>
    internal float animatioDuration = 1.1f;
    internal float scaleMultiplier = 1;
    internal float timeBeforeAnimation;
    internal Ease move_Ease = Ease.Linear;

    private const float FirstScale = 0.1f;

    private static readonly Vector3 _hop = (-0.5f, 0.5f);
    private static readonly Vector3 _fall = (-6, -7);

    private Sequence? _fallOutSequence;
    private Collider? _polCollider;
    private Body _rb = null!;

    /// <summary>What it hangs on from now on: by default the sea's container of loose things.</summary>
    public Transform? parent { get => field.Alive(); set; }

    protected override void OnWake()
    {
        parent ??= BoatSceneController.instance?.bouyContainer;
        (_rb, _polCollider) = (Get<Body>()!, Get<Collider>());
    }

    protected override void OnStart()
    {
        _rb.Kind = BodyKind.Kinematic;
        Transform.SetParent(parent);
        Transform.Scale = Vector3.One * FirstScale;
        Transform.Angle = 0;
        Delay(FallOut, timeBeforeAnimation);
    }

    protected override void OnDestroy() => _fallOutSequence?.Kill();

    public void FallOut()
    {
        _polCollider?.Enabled = false;
        var start = Transform.Position;
        _fallOutSequence = new Sequence()
            .Append(Transform.MoveTo(start + _hop, animatioDuration / 2).Ease(move_Ease))
            .Join(Transform.TurnBy(180, animatioDuration / 2).Ease(move_Ease))
            .Join(Transform.ScaleTo(scaleMultiplier, animatioDuration / 2))
            .Append(Transform.MoveTo(start + _fall, animatioDuration).Ease(move_Ease))
            .Join(Transform.TurnBy(180, animatioDuration).Ease(move_Ease))
            .OnDone(Float);
    }

    private void Float()
    {
        _rb.Kind = BodyKind.Dynamic;
        _polCollider?.Enabled = true;
    }
}
