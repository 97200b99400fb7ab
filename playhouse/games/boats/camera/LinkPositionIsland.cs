namespace Playhouse.Games.Boats;

/// <summary>Keeps an island on the horizon, and rests while an <see cref="ObjectView"/> beside it finds it out of view.</summary>
public sealed class LinkPositionIsland : LinkPositionParallax
{
    protected override void OnWake()
    {
        base.OnWake();
        if (Get<ObjectView>() is not { } view)
            return;
        view.CallWhenIn.Add(() => Enabled = true);
        view.CallWhenOut.Add(() => Enabled = false);
    }

    protected override void OnStart()
    {
        var height = _tOffset.Y;
        base.OnStart();
        _tOffset.Y = height;
    }

    /// <summary>It follows its target up and down from the height that the target has now.</summary>
    public void SetOffsetY() => _tOffset.Y = target?.Position.Y ?? 0;

    /// <summary>The camera shows it while the boat rests beside it.</summary>
    public void SetTargetIsland() => LinkPositionCamera.Instance?._targetIsland = Transform;

    public void ResetTargetIsland() => LinkPositionCamera.Instance?._targetIsland = null;
}
