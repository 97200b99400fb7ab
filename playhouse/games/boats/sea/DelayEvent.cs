namespace Playhouse.Games.Boats;

/// <summary>Lets something begin a while after the scene.</summary>
public sealed class DelayEvent : Component
{
    internal float _delay = 1;
    internal readonly SceneEvent _onStart = new();

    protected override void OnStart() => this.Timeout(_delay, _onStart.Raise);
}
