using Playhouse.Gameplay;

namespace Playhouse.Games.Cars;

/// <summary>Lets the child throw loose things of the road about. The car listens to the finger again when it lets go.</summary>
public sealed class DraggableObjects : SoleComponent<DraggableObjects>
{
    /// <summary>The tag of what a finger may take.</summary>
    internal const string Dragable = "Dragable";

    internal SoundClip? _taken;

    // Beside a thing a finger takes it too: so the smallest ones are 120 px to hit.
    private const float Reach = 1.3f;

    private readonly Collider[] _near = new Collider[32];
    private TargetJoint? _targetJoint2D;

    public bool isDragging => _targetJoint2D != null;

    protected override void OnEnable() => ListenUntilDisabled(Gestures.TouchStart, Take);

    protected override void OnStart() => PublishIfFirst();

    protected override void OnFrame()
    {
        if (!isDragging)
            return;
        // It may have been destroyed under the finger.
        if (!Touches.IsDown || _targetJoint2D.Alive() is not { } joint)
            DisableDragging();
        else
            joint.Target = FingerPoint();
    }

    protected override void OnDisable() => DisableDragging();

    public void DisableDragging()
    {
        if (!isDragging)
            return;
        _targetJoint2D.Alive()?.DestroyComponent();
        _targetJoint2D = null;
        CarWheel.instance?.isInteractive = true;
    }

    /// <summary>A finger on a button means the button, whatever lies behind it.</summary>
    private void Take(Gesture touch)
    {
        if (isDragging || touch.Finger != 0 || touch.IsOverUi)
            return;
        Vector2 finger = touch.PointAt();
        if (LoadingScreen.instance != null && Shell.GlobalSceneManager.Instance is { IsLoadingScreenHidden: false })
            return;
        if (Find(finger) is not { } thing || thing.Get<Body>() is not { } body)
            return;
        body.UsesContinuousCollision = true;
        // One beside the finger comes by the joint alone: the finger may be below the road, and it would fall out of the world.
        if (thing.Get<Collider>()?.Contains(finger) == true)
            thing.Transform.Position = finger;
        _targetJoint2D = thing.Add(new TargetJoint { Frequency = 2, Target = finger });
        CarWheel.instance?.isInteractive = false;
        _taken?.PlayOnce();
    }

    /// <summary>A finger on the car carries the car.</summary>
    private SceneObject? Find(Vector2 finger)
    {
        if (CarWheel.instance?.IsTouchedAt(finger) == true)
            return null;
        return _near.Take(ColliderQuery.Overlap(finger, Reach, _near))
            .Where(static collider => collider.SceneObject.Tag == Dragable)
            .MinBy(collider => Vector2.Distance(collider.ClosestPoint(finger), finger))?.SceneObject;
    }

    private static Vector2 FingerPoint() => Camera.Main?.ToWorld(Touches.Position) ?? default;
}
