namespace Playhouse.Games.Boats;

/// <summary>
/// Once there is more than a hull, the fox would like to go on board: now and then he waves, and throws into the child's boat what lies
/// before him, since that would take each finger that calls him.
/// </summary>
public sealed class FoxInvitation : Component
{
    internal ConstuctorManager _manager = null!;
    internal HeroDrag _fox = null!;

    // Seconds.
    private const float First = 1;
    private const float Between = 7;

    private readonly Collider[] _found = new Collider[8];
    private float _wait;

    protected override void OnFrame()
    {
        if (!_manager.IsInviting)
            _wait = First;
        else if ((_wait -= Clock.FrameTime) <= 0)
            Wave();
    }

    private void Wave()
    {
        _wait = Between;
        _fox.Greet();
        foreach (var thing in _found.AsSpan(0, ColliderQuery.Overlap(_fox.Get<Collider>()!, _found, 1 << Layers.LooseThings)))
            if (thing.Get<ObjectDrag>() is { IsFree: true } toy)
                toy.OnClick();
    }
}
