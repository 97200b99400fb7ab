using Playhouse.Gameplay;

namespace Playhouse.Books;

/// <summary>Moves the camera on its node, and comes closer or steps back.</summary>
public sealed class CameraAction : BaseAction
{
    private const string Tag = "camera-action";

    internal float targetZoom;

    /// <summary>The node's place at the end.</summary>
    internal Vector3 targetVector;

    /// <summary>How it is turned at the end, in degrees and against the turn of the stage. Counts only over a table.</summary>
    internal Vector3 targetRotate;

    internal TweenUI.EaseType easeType;
    internal TweenUI.Base? moveTween;
    internal TweenUI.Base? zoomTween;
    internal TweenUI.Base? rotateTween;

    protected override void ReadSettings(Table data)
    {
        targetZoom = data.GetFloat("target_zoom", 1);
        targetVector = data.Get("target_vector", Vector3.Zero);
        targetRotate = data.Get("target_rotation", Vector3.Zero);
        easeType = data.GetEase();
    }

    public override void Start()
    {
        base.Start();
        if (targetNode.Alive() is not { cameraComponent: { } camera } node)
            return;
        TweenUI.Stop(node, Tag);
        zoomTween = TweenUI.Value(time).From(camera.Zoom).To(targetZoom).OnUpdate(zoom => camera.Zoom = zoom).RealTime;
        moveTween = TweenUI.Move(node, time).To(targetVector).Ease(easeType).OnUpdate(camera.UpdatePosition).OnComplete(Complete).RealTime;
        Run(zoomTween, node, Tag);
        if (camera.OverTable is { } overTable)
        {
            overTable.cameraMoving++;
            moveTween.OnFinal(overTable.EndMove);
            rotateTween = TweenUI.Rotate(node, time).To(-targetRotate).Ease(easeType).RealTime;
            Run(rotateTween, node, Tag);
        }
        Run(moveTween, node, Tag);
    }

    public override void StopPlaying()
    {
        moveTween?.Stop();
        zoomTween?.Stop();
        rotateTween?.Stop();
        moveTween = zoomTween = rotateTween = null;
    }
}
