namespace Playhouse.Games.Boats;

/// <summary>Lets something begin a while after the scene, even if it is asleep by then.</summary>
public sealed class DelayEvent : Component
{
    internal float _delay = 1;
    internal readonly SceneEvent _onStart = new();

    protected override void OnStart() => Delay(_onStart.Raise, _delay);
}
