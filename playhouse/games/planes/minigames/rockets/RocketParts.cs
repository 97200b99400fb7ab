namespace Playhouse.Games.Planes;

/// <summary>A part of a rocket. Let go anywhere, it flies onto the rocket, and from there back to the shelf.</summary>
public sealed class RocketParts : Component
{
    internal RocketConstructorBehaviour _game = null!;
    internal SpawnController _spawn = null!;
    internal MainRocket _rocket = null!;
    internal SpawnController.PartType partType;

    /// <summary>Where the next part stands on it, and after that both wings.</summary>
    internal Transform[] targetTransforms = [];
    internal PartGrip _dragGesture = null!;

    /// <summary>Not private, so that the copy of a wing takes it over.</summary>
    internal bool _inMainRocket;

    /// <summary>Holds its drawing, which may lean while the part itself stays where it belongs.</summary>
    internal Transform _picture = null!;

    /// <summary>The offset from its place on the shelf, for a pivot that isn't at its foot.</summary>
    internal Vector2 _standsBeside;

    /// <summary>Sorts it among the other parts, in the rocket and on the shelf.</summary>
    internal SortingGroup _group = null!;
    internal int _order;

    /// <summary>Its order while it is held or on its way: above all others.</summary>
    internal const int HeldOrder = 80;

    private Transform spawnTransform = null!;
    private Vector2 onSpawnPosition;
    private Collider _col = null!;
    private float _moveSpeed;
    private float _scaleSpeed;
    private bool _colState;
    private Tween? _moving;
    private Tween? _scaling;

    public Vector2[] PartTargetPositions { get; } = new Vector2[3];

    public bool IsInRocket => _inMainRocket;

    /// <summary>Whether it is where it belongs, and neither held nor on its way.</summary>
    internal bool IsSettled { get; private set; } = true;

    /// <summary>Whether a finger can take it now.</summary>
    internal bool IsLoose => _dragGesture.IsLoose;

    protected override void OnWake()
    {
        ListenUntilDestroyed(_game.rocketGameStarted, GameStarted);
        ListenUntilDestroyed(_game.rocketGameReset, ResetPositions);
        ListenUntilDestroyed(_spawn.disableColliders, DisableCollider);
        ListenUntilDestroyed(_spawn.enableColliders, ReturnCollidersState);
        _dragGesture._dragStarted.Add(DragStart);
        _dragGesture._dragEnded.Add(DragEnd);
        _dragGesture._tapped.Add(OnTap);
        _moveSpeed = _game.MoveSpeed;
        _scaleSpeed = _game.ScaleSpeed;
        _col = Get<Collider>()!;
        spawnTransform = Transform.Parent!;
    }

    protected override void OnDestroy() => KillTweens();

    public void GameStarted()
    {
        // The child may be back before it has gone home.
        _scaling?.Finish();
        onSpawnPosition = Transform.LocalPosition;
    }

    /// <summary>Lets it shrink wherever it is, and wait unseen in its place.</summary>
    public void ResetPositions()
    {
        _dragGesture.Drop();
        _col.Enabled = false;
        KillTweens();
        _scaling = Transform.ScaleTo(0, _scaleSpeed).OnDone(() =>
        {
            ReturnToShelf();
            Settle();
            _col.Enabled = true;
            SceneObject.Active = false;
        });
    }

    public void DragStart()
    {
        _spawn.disableColliders.Raise();
        IsSettled = false;
        _group.Order = HeldOrder;
        Bend(Vector3.Zero, 0);
    }

    public void DragEnd() => MoveParts();

    /// <summary>Sends it to the rocket, or back to the shelf.</summary>
    public void MoveParts()
    {
        _inMainRocket = !_inMainRocket;
        Transform.SetParent(_inMainRocket ? _rocket.Transform : spawnTransform);
        if (partType == SpawnController.PartType.Wing)
        {
            _rocket.WingsMove(SceneObject, _inMainRocket);
            return;
        }
        _moving?.Kill();
        _moving = Transform.MoveLocalTo(_inMainRocket ? _rocket.RocketTargetPositions[0] : onSpawnPosition, _moveSpeed)
            .Ease(Ease.InOutSine)
            .OnDone(Arrive);
    }

    /// <summary>Ends a drag or a flight at once, as the child leaves.</summary>
    internal void FinishMove()
    {
        _dragGesture.Release();
        _moving?.Finish();
    }

    public void DisableCollider()
    {
        _colState = _col.Enabled;
        _col.Enabled = false;
    }

    public void ReturnCollidersState() => _col.Enabled = _colState;

    public Vector2[] GetTargetPositions()
    {
        for (var i = 0; i < targetTransforms.Length; i++)
            PartTargetPositions[i] = _rocket.PlaceOf(targetTransforms[i]);
        return PartTargetPositions;
    }

    internal void ScaleTo(float scale, float duration)
    {
        _scaling?.Kill();
        _scaling = Transform.ScaleTo(scale, duration);
    }

    /// <summary>Puts it back at once, without changing its size.</summary>
    internal void ReturnToShelf()
    {
        Bend(Vector3.Zero, 0);
        _inMainRocket = false;
        Transform.SetParent(spawnTransform);
        Transform.LocalPosition = onSpawnPosition;
    }

    internal void Bend(Vector3 shift, float angle)
    {
        _picture.LocalPosition = shift;
        _picture.Angle = angle;
    }

    internal void Settle()
    {
        IsSettled = true;
        _group.Order = _order;
    }

    /// <summary>Turns its drawing over, for the other side of the rocket.</summary>
    internal void Mirror() => _picture.Scale = (-1, 1, 1);

    /// <summary>A complete rocket has another answer, and is taken apart only by hand.</summary>
    private void OnTap()
    {
        if (_rocket.IsComplete)
            return;
        DragStart();
        DragEnd();
    }

    private void Arrive()
    {
        Settle();
        _spawn.enableColliders.Raise();
        _rocket.AddPartToRocket(this);
    }

    private void KillTweens()
    {
        _moving?.Kill();
        _scaling?.Kill();
    }
}
