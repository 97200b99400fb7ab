using Playhouse.Gameplay;

namespace Playhouse.Books;

/// <summary>Moves, turns or scales its nodes.</summary>
public sealed class TransformAction : BaseAction
{
    internal Vector3 targetVector;
    internal bool loop;
    internal bool pingPong;

    /// <summary>Positions count from the node above, not in the world.</summary>
    internal bool isLocal = true;

    /// <summary>The target counts from where a node stands.</summary>
    internal bool isOffset;

    /// <summary>Nodes go back to where they were when the action is stopped.</summary>
    internal bool resetOnStop;

    /// <summary>Where each node began.</summary>
    internal Vector3[] initialVector = [];

    /// <summary>"position", "rotation" or "scale".</summary>
    internal string? transformType;

    internal bool playing;
    internal TweenUI.EaseType easeType;

    /// <summary>One for each node; null while nothing is on its way.</summary>
    internal TweenUI.Base[]? tweens;

    protected override void ReadSettings(Table data)
    {
        transformType = data["transform_type"] as string;
        targetVector = data.Get("target_vector", Vector3.Zero) * (transformType == "rotation" ? Calc.ToDegrees : 1);
        loop = data.Get("loop", false);
        pingPong = data.Get("ping_pong", false);
        isLocal = data.Get("is_local", true);
        isOffset = data.Get("is_offset", false);
        resetOnStop = data.Get("reset_on_stop", false);
        easeType = data.GetEase();
    }

    /// <summary>Does nothing while it is on its way.</summary>
    public override void Start()
    {
        if (playing)
            return;
        targetNodes = Array.FindAll(targetNodes, static node => node.Alive() != null);
        if (targetNodes.Length == 0)
            return;
        playing = true;
        base.Start();
        // Whoever heard of the start may have stopped it.
        if (!playing)
            return;
        DropTweens();
        var all = SetupTweens();
        if (all.Length == 0)
        {
            Complete();
            return;
        }
        all[^1].OnStop(() => playing = false).OnReverse(() => InvokeRelations("Reverse")).OnRepeat(Repeat).OnComplete(Arrive);
        foreach (var tween in all)
            tween.Start();
    }

    /// <summary>Goes to a point of the world from where it is now.</summary>
    internal void GoTo(Vector3 point, float seconds)
    {
        StopPlaying();
        (targetVector, time) = (point, seconds);
        isLocal = isOffset = false;
        Start();
    }

    /// <summary>The tweens that are there already, or new ones that wait for their start.</summary>
    public TweenUI.Base[] SetupTweens()
    {
        if (tweens != null)
            return tweens;
        initialVector = transformType is "position" or "rotation" or "scale" ? Array.ConvertAll(targetNodes, Read) : [];
        tweens = [.. targetNodes.Zip(initialVector, MakeTween)];
        return tweens;
    }

    public override void Stop()
    {
        if (resetOnStop)
            PutBack();
        base.Stop();
    }

    public override void StopPlaying()
    {
        playing = false;
        DropTweens();
    }

    private TweenUI.Base MakeTween(Node node, Vector3 from)
    {
        var to = isOffset ? from + targetVector : targetVector;
        var tween = transformType switch
        {
            "position" => TweenUI.Move(node).SetLocal(isLocal).To(to).OnUpdate(() => player.renderOrderManager.UpdateHierarchy(node)),
            "rotation" => TweenRotate.Rotate(node, time).DisableAngleFixing.From(from).To(to),
            _ => TweenUI.Scale(node).To(to),
        };
        tween.Time(time).Ease(easeType).SetLoop(loop).SetPingPong(pingPong).Tags("transform", scene.tweenSceneTag);
        if (scene.IsPaused)
            tween.Pause();
        return tween;
    }

    private Vector3 Read(Node node)
    {
        if (transformType == "position")
            return node.Transform.LocalPosition;
        if (transformType == "rotation")
            return node.localRotation;
        TapAction.FinishBounce(node);
        return node.Transform.Scale;
    }

    private void Write(Node node, Vector3 vector)
    {
        if (transformType == "position")
            node.Transform.LocalPosition = vector;
        else if (transformType == "rotation")
            node.localRotation = vector;
        else
            node.Transform.Scale = vector;
    }

    private void PutBack()
    {
        for (var i = 0; i < Math.Min(targetNodes.Length, initialVector.Length); i++)
            if (targetNodes[i].Alive() is { } node)
                Write(node, initialVector[i]);
    }

    private void Repeat()
    {
        PutBack();
        InvokeRelations("Repeat");
    }

    private void Arrive()
    {
        foreach (var tween in tweens ?? [])
            tween.Finish();
        tweens = null;
        Complete();
    }

    private void DropTweens()
    {
        foreach (var tween in tweens ?? [])
            tween.Stop();
        tweens = null;
    }
}
