/*
 * Runs one reusable thing from its appearance until it is taken back. The spawner calls Init once,
 * then Reset and Spawn for each visit. A touch of the plane raises OnCollide, and the spawner may
 * answer with SetAnimationTrigger, which counts the hit. Distance or the last hit leads to GoAway,
 * whose OnAway makes the spawner reset it and switch it off. Children of a PHYSICS thing report
 * their hits into a queue, which a coroutine empties.
 */
namespace Playhouse.Games.Planes;

/// <summary>Counts the hits of a spawned thing, moves it, and brings back what has flown off it.</summary>
public sealed class SpawnedObject : SpawnedObjectBase, ITriggerEnter
{
    /// <summary>Seconds in which a second hit doesn't count.</summary>
    private const float HitSeconds = 0.5f;

    /// <summary>Seconds from the last hit until it goes.</summary>
    private const float GoesAfter = 1;

    private readonly List<Transform> _children = [];
    private readonly List<Vector3> childsPositions = [];
    private readonly List<Quaternion> childsRotations = [];
    private readonly Queue<SpawnedChildsCollisionBridge> childsHitted = [];
    private Coroutine? _childsCollectingRoutine;
    private bool _delayIsOver = true;

    protected override void OnFrame()
    {
        // Only the X part of the direction counts, along the thing's own right: direction 0.5,
        // speed 4 and a frame of 0.02 seconds give 0.04 units.
        if (_isMoveAllowed)
            Transform.Position += Transform.Right * (_direction.X * SpawnItem.speed * Clock.FrameTime);
    }

    protected override void OnLateFrame()
    {
        if (!isAway && !isPauseAway && (Transform.Position - GetCamera().Transform.Position).Length >= _awayDistance)
            GoAway();
    }

    public void OnTriggerEnter(Collider other)
    {
        if (other.SceneObject.Tag == _playerTag)
            OnCollide.Raise(this);
    }

    public override void Init(SceneObject camera, SpawnItem item, float awayDistance, string playerTag)
    {
        // Comes first, because RecordBelow reads SpawnItem, which throws until the base has stored
        // it.
        base.Init(camera, item, awayDistance, playerTag);
        if (item.type == SpawnItemType.PHYSICS)
            RecordBelow(Transform);
    }

    public override void Reset()
    {
        base.Reset();
        // A GoAway still waiting from the last visit would otherwise take the thing back in the
        // middle of the next one.
        CancelDelays();
        _childsCollectingRoutine?.Stop();
        _childsCollectingRoutine = null;
        childsHitted.Clear();
        isAway = isPauseAway = _isMoveAllowed = false;
        _delayIsOver = true;
        hitCounter = 0;
        Feel(true);
        for (var i = 0; i < _children.Count; i++)
        {
            // The bridge ends its return before the place is written, or the running move would
            // overwrite it. The three lists share one index.
            _children[i].Get<SpawnedChildsCollisionBridge>()?.Reset();
            (_children[i].LocalPosition, _children[i].LocalRotation) = (childsPositions[i], childsRotations[i]);
        }
        OnReset.Raise(this);
    }

    public override void Spawn(Vector3 position, Quaternion rotation, Vector2 moveDirection)
    {
        (Transform.Position, Transform.Rotation) = (position, rotation);
        _isMoveAllowed = SpawnItem.move;
        _direction = moveDirection;
        SceneObject.Active = true;
        if (SpawnItem.backStateDelay > 0)
            _childsCollectingRoutine = StartCoroutine(CollectChildren());
    }

    public override void SetAnimationTrigger()
    {
        if (!_delayIsOver)
        {
            Log.Info($"Double Animation Detected: {SceneObject.Name}");
            return;
        }
        if (_anim == null || SpawnItem.triggerName == "")
            return;
        _anim.Set(SpawnItem.triggerName);
        _delayIsOver = false;
        Delay(() => _delayIsOver = true, HitSeconds);
        CountHit();
    }

    public override void OnChildContact(SpawnedChildsCollisionBridge child) => childsHitted.Enqueue(child);

    /// <summary>A finger has touched it.</summary>
    public void OnItemTouched()
    {
        Log.Info("Updated Click");
        CountHit();
    }

    private void CountHit()
    {
        // The counter rises only for a MULTIPLE_HIT thing that isn't away yet. With a hitCount of
        // 3, the first two hits return here and the third goes on.
        if (SpawnItem.type != SpawnItemType.MULTIPLE_HIT || isAway || ++hitCounter < SpawnItem.hitCount)
            return;
        // Set a second before GoAway, so that neither further hits nor the distance check can send
        // it off twice.
        isAway = true;
        Feel(false);
        Delay(GoAway, GoesAfter);
    }

    /// <summary>Sets whether it feels the plane. After its last hit it answers nobody.</summary>
    private void Feel(bool isOn) => Get<Collider>()?.Enabled = isOn;

    private void GoAway()
    {
        isAway = true;
        OnAway.Raise(this);
    }

    private void RecordBelow(Transform parent)
    {
        foreach (var child in parent.Children)
        {
            _children.Add(child);
            childsPositions.Add(child.LocalPosition);
            childsRotations.Add(child.LocalRotation);
            if (SpawnItem.backStateDelay > 0 && child.Get<Collider>() != null)
                child.SceneObject.Add(new SpawnedChildsCollisionBridge()).Init(this, SpawnItem.changeOpacity, SpawnItem.enablePhysics);
            RecordBelow(child);
        }
    }

    private IEnumerator<Wait> CollectChildren()
    {
        while (true)
        {
            // Takes one child a frame, so three hit together set off in three successive frames.
            // The delay runs within MoveBack and doesn't hold up the queue.
            if (childsHitted.TryDequeue(out var child))
                child.MoveBack(SpawnItem.backStateTime, SpawnItem.backStateDelay);
            yield return Wait.NextFrame;
        }
    }
}
