using Playhouse.Gameplay;

namespace Playhouse.Books;

/// <summary>Moves its target node along the lines of its other nodes, one after the other.</summary>
public sealed class MoveByPathAction : BaseAction
{
    /// <summary>Seconds for a line without a time. Without any, a loop would go round for ever in one frame.</summary>
    private const float ShortestLeg = 1f / 60;

    /// <summary>A closed line would begin anew at 1.</summary>
    private const float EndOfLine = 0.999f;

    /// <summary>The node turns with the line.</summary>
    internal bool local;

    internal bool loop;

    /// <summary>After the last line it goes back.</summary>
    internal bool pingpong;

    /// <summary>On its way back the node is turned over.</summary>
    internal bool flip;

    /// <summary>The node's angles at the first start; null before.</summary>
    internal Vector3? initialRotation;

    private SplineComponent[] _legs = [];

    protected override void ReadSettings(Table data)
    {
        local = data.Get("local", false);
        loop = data.Get("loop", false);
        pingpong = data.Get("pingpong", false);
        flip = data.Get("flip", false);
    }

    public override void Start()
    {
        StopPlaying();
        base.Start();
        if (targetNode.Alive() is not { } node)
            return;
        initialRotation ??= node.localRotation;
        _legs = [.. targetNodes.Select(static path => path.Alive()?.Get<SplineComponent>()).OfType<SplineComponent>()];
        if (_legs.Length > 0)
            PlayOnSpline(0, reverse: false);
        else if (targetNodes.Length > 0 && !loop)
            Complete();
    }

    public override void StopPlaying() => TweenUI.Stop(this);

    /// <param name="index">The line's place in the list of lines.</param>
    private void PlayOnSpline(int index, bool reverse)
    {
        if (index == _legs.Length && pingpong)
            (index, reverse) = (index - 1, true);
        if (index >= 0 && index < _legs.Length)
            PlayLeg(index, reverse);
        else if (loop)
            PlayLeg(0, reverse: false);
        else
            Complete();
    }

    private void PlayLeg(int index, bool reverse)
    {
        var spline = _legs[index];
        var up = reverse && flip ? Vector3.Down : Vector3.Up;
        Run(TweenUI.Value(MathF.Max(time, ShortestLeg)).From(reverse ? 1 : 0).To(reverse ? 0 : 1)
            .OnUpdate(share => Place(spline, MathF.Min(share, EndOfLine), up))
            .OnComplete(() => PlayOnSpline(reverse ? index - 1 : index + 1, reverse)));
    }

    private void Place(SplineComponent spline, float share, Vector3 up)
    {
        if (targetNode.Alive() is not { } node || spline.Alive() == null)
            return;
        var index = spline.LengthToIndex(spline.totalLength * share);
        node.Transform.Position = spline.GetPointAt(index);
        if (local)
            node.localRotation = initialRotation!.Value + new Vector3(0, 0, spline.GetRotationAt(index, up).Angles.Z);
    }
}
