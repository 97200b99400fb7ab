namespace Playhouse.Games.Vehicles;

/// <summary>How a hero reacts to what he meets on the way.</summary>
public enum HeroAnimationType
{
    Happy = 0,
    Laugh = 1,
    Clash = 2,
    Stun = 3,
    Flip = 4,
}
