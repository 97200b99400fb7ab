namespace Playhouse.Games.Planes;

/// <summary>How a part of a bridge looks and sounds in each state: small on its hook, large in the hand, and then behind all others.</summary>
internal sealed class BridgePartLook : Component
{
    internal BridgePart _part = null!;
    internal SortingGroup _group = null!;

    /// <summary>In the bridge.</summary>
    internal int _order;
    internal SoundClip _taken = null!;
    internal SoundClip _falls = null!;
    internal SoundClip[] _fits = [];

    // Of its own size, while it hangs.
    public const float HungScale = 0.62f;

    // Before the bridge, before the hooks, and before the crane.
    public const int HungOrder = 41;
    private const int HeldOrder = 80;

    private const float GrowSeconds = 0.2f;

    private Tween? _growth;

    protected override void OnWake() => _part._stateChanged.Add(Follow);

    protected override void OnDisable()
    {
        _growth?.Kill();
        Transform.Scale = Vector3.One;
    }

    private void Follow(BridgePart.PartState state)
    {
        switch (state)
        {
            case BridgePart.PartState.Hinged:
                _growth?.Kill();
                Transform.Scale = Vector3.One * HungScale;
                _group.Order = HungOrder;
                break;
            case BridgePart.PartState.Drag:
                _growth?.Kill();
                _growth = Transform.ScaleTo(1, GrowSeconds).Ease(Ease.OutBack);
                _group.Order = HeldOrder;
                _taken.PlayOnce();
                _part.PartTargetPlace.Beckon();
                break;
            case BridgePart.PartState.Falling:
                _falls.PlayOnce();
                break;
            case BridgePart.PartState.Accepted:
                _group.Order = _order;
                Chance.Pick(_fits).PlayOnce();
                break;
        }
    }
}
