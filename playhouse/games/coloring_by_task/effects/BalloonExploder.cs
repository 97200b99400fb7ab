using Playhouse.Gameplay;

namespace Playhouse.Games.ColoringByTask;

/// <summary>Lets a balloon pop by itself after a while, unless it is switched off before.</summary>
internal sealed class BalloonExploder : Component
{
    /// <summary>Gives the whole seconds.</summary>
    internal IRandomizer _randomizer = null!;
    internal readonly SceneEvent _explosion = new();

    protected override void OnDisable() => CancelDelays(Explosion);

    /// <summary>Counts from now, also when it counts already.</summary>
    public void DelayExplosion()
    {
        CancelDelays(Explosion);
        Delay(Explosion, GetRandomTime());
    }

    public int GetRandomTime() => _randomizer.GetIndex();

    public void Explosion() => _explosion.Raise();
}
