namespace Playhouse.Games.Boats;

/// <summary>Raises an event some time after its first frame, even if its object is asleep by then.</summary>
public sealed class DelayEvent : Component
{
    internal float _delay = 1;
    internal readonly SceneEvent _onStart = new();

    protected override void OnStart() => Delay(_onStart.Raise, _delay);
}
