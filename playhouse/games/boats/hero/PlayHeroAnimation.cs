namespace Playhouse.Games.Boats;

/// <summary>Feeds the hero as he passes, until nothing is left.</summary>
public sealed class PlayHeroAnimation : Component, ITriggerEnter
{
    /// <summary>How often he has eaten.</summary>
    internal int count;

    /// <summary>How often he can.</summary>
    internal int objectCount;
    internal readonly SceneEvent _onEat = new();

    public void OnTriggerEnter(Collider other)
    {
        if (!other.IsBoat())
            return;
        if (count == objectCount)
        {
            SceneObject.Active = false;
            return;
        }
        if (Hero.instance is { } hero)
            hero.PlayAnimation(hero.eat);
        count++;
        _onEat.Raise();
    }
}
