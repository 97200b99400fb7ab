using Playhouse.Gameplay;

namespace Playhouse.Books;

/// <summary>
/// Lets a child lead other things by its target node: as a wheel, whose turn moves them on and back, or as a ground, on which they go to
/// where it is tapped.
/// </summary>
public sealed class InfluenceAction : BaseAction
{
    public enum Type
    {
        Spin,
        Move,
    }

    internal Type type;

    /// <summary>The share of a flung wheel's speed that is left after each steady frame. All speeds of wheels are radians in one.</summary>
    internal float friction;

    /// <summary>The speed of a wheel that nobody has touched yet.</summary>
    internal float sleepVelocity;

    /// <summary>The top speed of a wheel. On a ground, units a second, or 0 for movements that keep their own time.</summary>
    internal float maxVelocity;

    internal float minVelocity;

    /// <summary>The speed below which a flung wheel stops.</summary>
    internal float minForStop;

    /// <summary>On a ground, things don't turn to face their way.</summary>
    internal bool banRotation;

    /// <summary>On a ground, they only go up and down.</summary>
    internal bool banX;

    /// <summary>On a ground, they only go sideways.</summary>
    internal bool banY;

    /// <summary>While it plays as a wheel.</summary>
    internal InfluenceRotator? rotator;

    /// <summary>What the wheel moves; null until it has started once.</summary>
    internal List<TweenUI.Base[]>? tweens;

    private bool _isGround;

    /// <summary>The movements behind its exit "Update". It never calls them, but moves their nodes itself.</summary>
    private IEnumerable<TransformAction> Led => relations
        .Where(static relation => relation.exitPoint == "Update").Select(relation => relation.TargetIn(project)).OfType<TransformAction>();

    protected override void ReadSettings(Table data)
    {
        type = data.Get("influence_type", "") == "move" ? Type.Move : Type.Spin;
        friction = data.GetFloat("friction", 0);
        sleepVelocity = data.GetFloat("sleep_velocity", 0);
        maxVelocity = data.GetFloat("max_velocity", 0);
        minVelocity = data.GetFloat("min_velocity", 0);
        minForStop = data.GetFloat("min_for_stop", 0);
        banRotation = data.Get("ban_rotation", false);
        banX = data.Get("ban_x", false);
        banY = data.Get("ban_y", false);
    }

    public override void Start()
    {
        StopPlaying();
        if (targetNode.Alive()?.meshComponent is not { } mesh)
            return;
        if (type == Type.Move)
            BeGround(mesh);
        else
            BeWheel(mesh);
    }

    public override void StopPlaying()
    {
        var mesh = targetNode.Alive()?.meshComponent;
        if (_isGround)
            mesh?.RemoveEvent(PointerEventType.Click, Tap);
        _isGround = false;
        if (rotator == null)
            return;
        mesh?.ColliderReferenceCount -= 1;
        rotator.Alive()?.DestroyComponentNow();
        rotator = null;
    }

    /// <summary>Sends what it leads to a point of the world.</summary>
    public void SetMovePosition(Vector3 point)
    {
        InvokeRelations("Start");
        foreach (var movement in Led)
            if (movement.targetNodes is [var node, ..] && node.Alive() != null)
                Send(movement, node, point);
    }

    /// <param name="progress">0 is where things stand at first, 1 the end of their movement.</param>
    public void UpdateSpinProgress(float progress)
    {
        foreach (var movement in tweens ?? [])
            foreach (var tween in movement)
                tween.SetProgress(progress);
    }

    private void BeGround(MeshComponent mesh)
    {
        _isGround = true;
        mesh.AddEvent(PointerEventType.Click, Tap);
        foreach (var movement in Led)
            movement.StopPlaying();
    }

    private void BeWheel(MeshComponent mesh)
    {
        mesh.ColliderReferenceCount++;
        rotator = mesh.SceneObject.Add(new InfluenceRotator { node = targetNode!, action = this });
        if (tweens != null)
            return;
        tweens = [.. Led.Select(static movement => movement.SetupTweens())];
        // So each takes over where its thing stands.
        foreach (var tween in tweens.SelectMany(static movement => movement))
        {
            tween.Start();
            tween.Stop();
        }
    }

    private void Tap(PointerEvent pointer)
    {
        if (pointer.PointOn(targetNode!.Transform) is { } point)
            SetMovePosition(point);
    }

    private void Send(TransformAction movement, Node node, Vector3 point)
    {
        var from = node.Transform.Position;
        if (!banRotation)
            node.localRotation = node.localRotation with { Y = point.X < from.X ? 0 : 180 };
        var to = new Vector3(banX ? from.X : point.X, banY ? from.Y : point.Y, point.Z);
        movement.GoTo(to, maxVelocity == 0 ? movement.time : Vector3.Distance(from, to) / maxVelocity);
    }
}
