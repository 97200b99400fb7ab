using Playhouse.Gameplay;

namespace Playhouse.Books;

/// <summary>Moves the camera on its node, and comes closer or steps back.</summary>
public sealed class CameraAction : BaseAction
{
    private const string Tag = "camera-action";

    internal float targetZoom;

    /// <summary>The node's place at the end.</summary>
    internal Vector3 targetVector;

    internal TweenUI.EaseType easeType;
    internal TweenUI.Base? moveTween;
    internal TweenUI.Base? zoomTween;

    protected override void ReadSettings(Table data)
    {
        targetZoom = data.GetFloat("target_zoom", 1);
        targetVector = data.Get("target_vector", Vector3.Zero);
        easeType = data.GetEase();
    }

    public override void Start()
    {
        base.Start();
        if (targetNode.Alive() is not { cameraComponent: { } camera } node)
            return;
        TweenUI.Stop(node, Tag);
        zoomTween = TweenUI.Value(time).From(camera.Zoom).To(targetZoom).OnUpdate(zoom => camera.Zoom = zoom).RealTime;
        moveTween = TweenUI.Move(node, time).To(targetVector).Ease(easeType).OnComplete(Complete).RealTime;
        Run(zoomTween, node, Tag);
        Run(moveTween, node, Tag);
    }

    public override void StopPlaying()
    {
        moveTween?.Stop();
        zoomTween?.Stop();
        moveTween = zoomTween = null;
    }
}
