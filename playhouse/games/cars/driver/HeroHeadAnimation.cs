namespace Playhouse.Games.Cars;

/// <summary>Whoever paints the driver's face makes him sneeze.</summary>
public sealed class HeroHeadAnimation : Component
{
    internal bool canPlayAnimation = true;
}
