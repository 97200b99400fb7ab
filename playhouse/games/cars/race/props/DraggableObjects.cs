using Playhouse.Gameplay;

namespace Playhouse.Games.Cars;

/// <summary>Lets the child throw loose things of the road about. The car listens to the finger again when it lets go.</summary>
public sealed class DraggableObjects : SoleComponent<DraggableObjects>
{
    private const string Dragable = "Dragable";

    private TargetJoint? _targetJoint2D;

    public bool isDragging { get; private set; }

    protected override void OnStart() => PublishIfFirst();

    protected override void OnFrame()
    {
        if (!isDragging)
        {
            if (Touches.WentDown)
                Take(FingerPoint());
            return;
        }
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
        isDragging = false;
        _targetJoint2D.Alive()?.DestroyComponent();
        CarWheel.instance?.isInteractive = true;
    }

    private void Take(Vector2 finger)
    {
        if (LoadingScreen.instance != null && Shell.GlobalSceneManager.Instance is { IsLoadingScreenHidden: false })
            return;
        if (Probe.Topmost(finger) is not { SceneObject: { Tag: Dragable } thing } || thing.Get<Body>() is not { } body)
            return;
        body.IsQuick = true;
        thing.Transform.Position = finger;
        _targetJoint2D = thing.Add(new TargetJoint { Frequency = 2, Target = finger });
        CarWheel.instance?.isInteractive = false;
        isDragging = true;
    }

    private static Vector2 FingerPoint() => Camera.Main?.ToWorld(Touches.Position) ?? default;
}
