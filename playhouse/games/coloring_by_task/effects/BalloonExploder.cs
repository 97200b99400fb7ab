using Playhouse.Gameplay;

namespace Playhouse.Games.ColoringByTask;

/// <summary>Lets a balloon pop by itself after a while, unless it is switched off before.</summary>
internal sealed class BalloonExploder : Component
{
    /// <summary>Gives the number of seconds until the balloon pops.</summary>
    internal IRandomizer _randomizer = null!;
    internal readonly SceneEvent _explosion = new();

    protected override void OnDisable() => CancelDelays(Explosion);

    /// <summary>Starts the countdown, or starts it anew.</summary>
    public void DelayExplosion()
    {
        CancelDelays(Explosion);
        Delay(Explosion, GetRandomTime());
    }

    public int GetRandomTime() => _randomizer.GetIndex();

    public void Explosion() => _explosion.Raise();
}
