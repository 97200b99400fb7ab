namespace Playhouse.Gameplay;

/// <summary>Moves through the places of its data when it is told to, and can go back to where it woke.</summary>
public class SequencedMover : Component, IMovementBehaviour, IResettableBehaviour
{
    internal SequenceData _sequenceData = null!;

    /// <summary>Null for its own object.</summary>
    internal Transform? _selfTransform;

    /// <summary>It has come to its end; not when it was stopped.</summary>
    internal readonly SceneEvent _moved = new();

    private IMover? _mover;
    private Vector3 _initialPosition;

    protected Transform Thing => _selfTransform ?? Transform;

    protected virtual Vector3 Place
    {
        get => Thing.LocalPosition;
        set => Thing.LocalPosition = value;
    }

    protected override void OnWake() => _initialPosition = Place;

    protected override void OnDestroy() => End();

    public void Begin() => (_mover ??= MakeMover()).Begin();

    public void End() => _mover?.End();

    public void ResetToDefault()
    {
        End();
        Place = _initialPosition;
    }

    protected virtual IMover MakeMover() => new Mover(_sequenceData, Thing, _moved);
}
