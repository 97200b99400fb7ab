namespace Playhouse.Games.Planes;

/// <summary>How a part of a bridge looks and sounds in each state: small on its hook, large in the hand, then behind all others.</summary>
internal sealed class BridgePartVisual : Component
{
    internal BridgePart _part = null!;

    /// <summary>Hops alone, as the part itself stays on its hook.</summary>
    internal Transform _picture = null!;
    internal SortingGroup _group = null!;

    /// <summary>Its order in the bridge.</summary>
    internal int _order;
    internal SoundClip _falls = null!;
    internal SoundClip[] _fits = [];

    // Of its own size, while it hangs.
    public const float HungScale = 0.62f;

    // Before the bridge, before the hooks, and before the crane.
    public const int HungOrder = 41;
    private const int HeldOrder = 80;

    private const float GrowSeconds = 0.2f;
    private const float HopWidth = 0.5f;

    private Tween? _growth;
    private Tween? _hop;

    protected override void OnWake() => _part._stateChanged.Add(Follow);

    protected override void OnDisable()
    {
        _growth?.Kill();
        _hop?.Finish();
        Transform.Scale = Vector3.One;
    }

    /// <summary>Hops towards its place, which shows itself; or for joy, once it is there.</summary>
    public void Hop()
    {
        _hop?.Finish();
        var way = (Vector2)(_part.PartTargetPlace.Transform.Position - Transform.Position);
        _hop = _picture.Punch(way.Length > HopWidth ? way.Normalized * HopWidth : (0, HopWidth / 3), 0.6f, swings: 4, elasticity: 0.3f);
        _part.PartTargetPlace.Beckon();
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
