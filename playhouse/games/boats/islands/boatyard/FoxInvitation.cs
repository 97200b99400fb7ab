namespace Playhouse.Games.Boats;

/// <summary>Once there is more than a hull, the fox waves now and then: he would like to go on board.</summary>
public sealed class FoxInvitation : Component
{
    internal ConstuctorManager _manager = null!;
    internal HeroDrag _fox = null!;

    // Seconds.
    private const float First = 1;
    private const float Between = 7;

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
    }
}
