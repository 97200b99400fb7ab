using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>Lets something that a spice has reached grow, by its filter.</summary>
public sealed class SoupSpiceScaleAllower : Component
{
    public void SetToScale(SceneObject target) => target.Get<DefaultFilter>()?.SetState(true);
}
