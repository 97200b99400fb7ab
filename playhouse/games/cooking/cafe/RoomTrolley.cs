namespace Playhouse.Games.Cooking;

/// <summary>Holds a room, folded up, and rolls where it is sent.</summary>
internal sealed class RoomTrolley : Component
{
    internal CookingRoom _room = null!;
    internal ToPositionMover _way = null!;
    internal Transform _load = null!;

    /// <summary>Seconds that a trolley waits before it rolls if it is still moving in place.</summary>
    private const float RollDelay = 0.25f;

    private static readonly Clip _unpack = new("unpack", RoomStage.UnpackTime,
        Clip.Scale("load", (0, 1), (0.1f, 1.12f, 0.9f), (0.2f, 0.9f, 1.15f), (0.34f, 0)),
        Clip.Lift("load", (0, 0), (0.1f, -0.1f), (0.24f, 0.9f), (0.34f, 0.8f)));

    private static readonly Clip _pack = new("pack", 0.45f,
        Clip.Scale("load", (0, 0), (0.16f, 0.9f, 1.2f), (0.3f, 1.1f, 0.9f), (0.45f, 1)),
        Clip.Lift("load", (0, 0.8f), (0.16f, 0.6f), (0.28f, 0), (0.45f, 0)))
    { SkipsBlend = true };

    protected override void OnStart() => _way._mover.SetCurrentPositionAsInit();

    public void RollTo(float x)
    {
        _way._mover._sequenceData._vector3values = [Transform.LocalPosition with { X = x }];
        Delay(_way.Begin, Get<ClipPlayer>()!.IsPlaying ? RollDelay : 0);
    }

    public void RollHome() => _way.ResetToDefault();

    /// <summary>Makes the load jump off.</summary>
    public void Unpack() => Get<ClipPlayer>()!.Play(_unpack);

    public void Pack()
    {
        SceneObject.Active = true;
        Get<ClipPlayer>()!.Play(_pack);
    }
}
