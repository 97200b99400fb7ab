using Playhouse.Gameplay;

namespace Playhouse.Games.Planes;

/// <summary>
/// The rocket that is being built. Its children are the place of the engine, and then its parts in the order in which they came.
/// All places count from the object above it.
/// </summary>
public sealed class MainRocket : SoleComponent<MainRocket>
{
    internal RocketConstructorBehaviour _game = null!;
    internal SpawnController _spawn = null!;
    internal Transform jetPosition = null!;

    /// <summary>A part has arrived here, or else back on the shelf.</summary>
    internal readonly SceneEvent<bool> _partMoved = new();

    /// <summary>Seconds in which wings vanish, and in which they appear.</summary>
    private const float WingScaling = 0.2f;

    private readonly Stack<Vector2[]> _positionsStack = [];
    private RocketParts? _rocketPartsScript;
    private SpawnController.PartType _partType;
    private SceneObject? firstWing;
    private SceneObject? secondWing;
    private Sequence? _wingSequence;
    private Vector2 _mainRocketStartPosition;

    /// <summary>The place for the next part, and those for both wings.</summary>
    public Vector2[] RocketTargetPositions { get; private set; } = new Vector2[3];

    internal bool IsComplete => Antenna != null;

    internal RocketParts? Antenna =>
        _partType == SpawnController.PartType.Antenna && _rocketPartsScript.Alive() is { IsInRocket: true, IsSettled: true } antenna
            ? antenna : null;

    /// <summary>The names of its parts from the bottom up, with one of its wings.</summary>
    internal IEnumerable<string> Drawings =>
        from part in SceneObject.GetAllBelow<RocketParts>()
        where part.SceneObject != secondWing
        select part.SceneObject.Name;

    protected override void OnWake() => Publish();

    protected override void OnStart()
    {
        _game.rocketGameStarted.Add(GameStarted);
        _game.rocketGameReset.Add(ResetRocket);
    }

    public void GameStarted()
    {
        _mainRocketStartPosition = Transform.LocalPosition;
        BeginStack();
    }

    public void ResetRocket()
    {
        _wingSequence?.Kill();
        Transform.LocalPosition = _mainRocketStartPosition;
        BeginStack();
        secondWing.Alive()?.Destroy();
        secondWing = null;
        _rocketPartsScript = null;
    }

    /// <summary>Offers what comes next, after a part has arrived here or back on the shelf.</summary>
    public void AddPartToRocket(RocketParts part)
    {
        _rocketPartsScript = part;
        _partType = part.partType;
        var isIn = part.IsInRocket;
        switch (_partType)
        {
            case SpawnController.PartType.Jet:
                SetTargetPositions(isIn);
                ShowParts(isIn);
                break;
            case SpawnController.PartType.Base:
                SetColliderState(0, isIn);
                SetTargetPositions(isIn);
                ShowParts(isIn);
                break;
            case SpawnController.PartType.Antenna:
                ShowParts(isIn);
                SetColliderState(2, isIn);
                SetColliderState(3, isIn);
                break;
        }
        _partMoved.Raise(isIn);
    }

    public void SetTargetPositions(bool inRocket)
    {
        if (inRocket)
            _positionsStack.Push(_rocketPartsScript!.GetTargetPositions());
        else
            _positionsStack.Pop();
        RocketTargetPositions = _positionsStack.Peek();
    }

    public void ShowParts(bool inRocket) => _spawn.ShowParts(inRocket);

    /// <summary>Locks a part that others cover: only the uppermost ones can be taken off.</summary>
    /// <param name="whichChild">Its number among the parts, from 0.</param>
    /// <param name="state">It is covered.</param>
    public void SetColliderState(int whichChild, bool state)
    {
        if (SceneObject.GetChild(whichChild + 1)?.Get<Collider>() is { } collider)
            collider.Enabled = !state;
    }

    /// <summary>Makes two wings of one, or one of both again.</summary>
    public void WingsMove(SceneObject wing, bool inRocket)
    {
        _wingSequence?.Kill();
        if (inRocket)
            PutOn(wing);
        else
            TakeOff();
    }

    /// <summary>Lets whatever is held or on its way arrive at once.</summary>
    internal void FinishMoves()
    {
        foreach (var part in Transform.Parent!.SceneObject.GetAllBelow<RocketParts>().ToArray())
            part.FinishMove();
        _wingSequence?.Finish();
    }

    /// <summary>The position of a thing in the coordinates of the parts.</summary>
    internal Vector2 PlaceOf(Transform thing) => Transform.Parent!.ToLocal(thing.Position);

    private void BeginStack()
    {
        _positionsStack.Clear();
        // Not the one from before, which belongs to a part.
        RocketTargetPositions = [PlaceOf(jetPosition), default, default];
        _positionsStack.Push(RocketTargetPositions);
    }

    private void PutOn(SceneObject wing)
    {
        firstWing = wing;
        secondWing = wing.Copy(SceneObject);
        secondWing.Transform.Scale = Vector3.Zero;
        secondWing.Get<RocketParts>()!.Mirror();
        _wingSequence = new Sequence()
            .Append(wing.Transform.ScaleTo(0, WingScaling))
            .Call(() =>
            {
                wing.Transform.LocalPosition = RocketTargetPositions[1];
                secondWing.Transform.LocalPosition = RocketTargetPositions[2];
                wing.Get<RocketParts>()!.Settle();
                secondWing.Get<RocketParts>()!.Settle();
            })
            .Append(wing.Transform.ScaleTo(1, WingScaling))
            .Join(secondWing.Transform.ScaleTo(1, WingScaling))
            .Call(() =>
            {
                ShowParts(inRocket: true);
                _spawn.enableColliders.Raise();
                SetColliderState(1, true);
                SetColliderState(3, false);
                _partMoved.Raise(true);
            });
    }

    private void TakeOff()
    {
        var (first, second) = (firstWing!, secondWing!);
        var part = first.Get<RocketParts>()!;
        _wingSequence = new Sequence()
            .Append(second.Transform.ScaleTo(0, WingScaling))
            .Join(first.Transform.ScaleTo(0, WingScaling))
            .Call(() =>
            {
                second.Destroy();
                secondWing = null;
                part.ReturnToShelf();
                part.Settle();
            })
            .Append(first.Transform.ScaleTo(1, WingScaling))
            .Call(() =>
            {
                _spawn.enableColliders.Raise();
                SetColliderState(1, false);
                ShowParts(inRocket: false);
                _partMoved.Raise(false);
            });
    }
}
